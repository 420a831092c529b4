/*
 * Lays out the common content of the explanation popups: a heading, a text and a button to close.
 * It is a fragment without a ground or padding of its own, which the popups here supply by
 * wrapping it in Card.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';

const messages = {
  close: { id: 'Grow.components.shared.Popups.Base.close', defaultMessage: 'Close' },
};

interface Props {
  /**
   * Both are rendered without values, so neither text may have placeholders.
   */
  title: MessageDescriptor;
  body: MessageDescriptor;
  /**
   * Without it the button is left out, and the popup must be closed some other way.
   */
  close?: () => void;
}

export const Base = ({ title, body, close }: Props) => (
  <>
    <TextStyles.CalloutL role="heading" style={styles.title} testID={jarCreation.baseTitle}>
      <FormattedMessage {...title} />
    </TextStyles.CalloutL>
    <TextStyles.BodyM style={styles.body} testID={jarCreation.baseBody}>
      <FormattedMessage {...body} />
    </TextStyles.BodyM>
    {close && (
      <Button
        color={ButtonColor.SEMIWHITE}
        onPress={close}
        style={styles.button}
        testID={jarCreation.baseButton}
      >
        <FormattedMessage {...messages.close} />
      </Button>
    )}
  </>
);

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  body: { marginTop: rem(12), textAlign: 'center', color: Colors.white80 },
  button: { marginTop: rem(24) },
});
