/*
 * Shows a row that leads to an offer's terms. It does not receive the link: OfferView renders it
 * when there is one and opens it from `onPress`.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { ButtonRow } from '../shared/ButtonRow';

const messages = {
  viewTerms: {
    id: 'RewardsV2.components.RedeemableRewardDetails.TermsLink.viewTerms',
    defaultMessage: 'Terms and Conditions',
  },
  read: { id: 'RewardsV2.components.RedeemableRewardDetails.TermsLink.read', defaultMessage: 'Read' },
};

export const TermsLink = ({ onPress }: { onPress: () => void }) => (
  <ButtonRow action={messages.read} color={ButtonColor.WHITE} onPress={onPress} style={styles.row}>
    <TextStyles.BodyM style={styles.title}>
      <FormattedMessage {...messages.viewTerms} />
    </TextStyles.BodyM>
  </ButtonRow>
);

/**
 * `flex: 1` lets the title take the free width of the row, so a long translation has room to wrap.
 */
const styles = StyleSheet.create({
  row: { marginTop: rem(16) },
  title: { flex: 1, color: Colors.white60 },
});
