/*
 * Shows the cost of adding a phrase above the button that moves on. Until a quote arrives the
 * button is in its loading state and the cost is absent, so the user learns the price before
 * proceeding.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { boldChunk } from 'src/shared/ui/chunk';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { Presence } from '../Security/Presence';

/**
 * The pattern keeps up to six decimals and no trailing zeros: a quote of '0.1234567' reads
 * 0.123457 and '0.50' reads 0.5. The string '0' is truthy, so a cost of zero is still shown.
 */
const messages = {
  action: {
    id: 'Dashboard.components.NewSecretPhrase.IntroAction.action',
    defaultMessage: 'I understand, proceed',
  },
  warning: {
    id: 'Dashboard.components.NewSecretPhrase.IntroAction.warning',
    defaultMessage:
      'Adding a new secret phrase has a cost of <Bold>{roziv}{value, number, ::.######}</Bold>.\nWe’ll ask you to pay once you have saved it securely.',
  },
};

/** `quote` is the cost in Roziv, once it is known. */
export const IntroAction = ({ onPress, quote }: { onPress: () => void; quote?: string }) => (
  <>
    <Presence>
      {quote ? (
        <TextStyles.Footnote style={styles.cost}>
          <FormattedMessage {...messages.warning} values={{ Bold: boldChunk, value: Number(quote) }} />
        </TextStyles.Footnote>
      ) : null}
    </Presence>
    <TastyButton loading={!quote} onPress={onPress}>
      <FormattedMessage {...messages.action} />
    </TastyButton>
  </>
);

const styles = StyleSheet.create({
  cost: {
    padding: rem(12),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
    color: Colors.white80,
    textAlign: 'center',
  },
});
