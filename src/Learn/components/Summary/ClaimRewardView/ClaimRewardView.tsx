/*
 * Shows a reward with its claim button and the fee, and ties the claim to toasts, error handling
 * and analytics. The hook owns the claim and its status; this component hands it one callback for
 * success and one for failure, then passes the returned claim function and status down to the row
 * with the button. While the status is in doubt, a note about the fee stands between that row and
 * the fee.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { handleError } from 'src/shared/errors/handleError';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { LinkChunk } from 'src/shared/ui/LinkChunk';
import type { Id } from 'src/utils/ids';
import { ErrorTypes, getNearErrorType } from 'src/utils/nearErrorHelpers';
import { claimEvent } from '../../../events';
import { useLearnClaimFee } from '../../../flags';
import { getClaimParams, useClaimTokenReward } from '../../../hooks/useClaimTokenReward';
import type { GrantedReward } from '../../../store/records';
import { GasFee } from './GasFee';
import { Winnings } from './Winnings';

const messages = {
  claimed: {
    id: 'Learn.components.Summary.ClaimRewardView.ClaimRewardView.claimed',
    defaultMessage: 'Winnings were added to your available balance',
  },
  unconfirmed: {
    id: 'Learn.components.Summary.ClaimRewardView.ClaimRewardView.unconfirmed',
    defaultMessage: 'Your fee isn’t confirmed yet. However often you try, you pay it only once.',
  },
  error: {
    id: 'Learn.components.Summary.ClaimRewardView.ClaimRewardView.error',
    defaultMessage: 'Can’t add winnings to the wallet',
  },
};

interface Props {
  reward: GrantedReward;
  lessonId: Id;
  style?: StyleProp<ViewStyle>;
}

/** A reward that its user has to claim, and what that costs. */
export function ClaimRewardView({ reward, lessonId, style }: Props) {
  const intl = useIntl();
  const toast = useToast();
  const fee = useLearnClaimFee();
  const { lackOfNearFaqLink } = useInternalLinks();
  // Both outcomes are tracked through this helper, so their events carry the same parameters for
  // the same reward and lesson.
  const track = (event: string) => analytics.trackEvent(event, getClaimParams(reward, lessonId));

  // The hook gets this as its success callback; the press on the button does not call it directly.
  const celebrate = () => {
    toast.show(ToastFabric.success(intl.formatMessage(messages.claimed)));
    track(claimEvent.COMPLETED);
  };

  const tellFailure = (error: unknown) => {
    // The closing callback opens the help page only if the error is a lack of NEAR and a link for
    // it is configured. For other errors it does nothing.
    handleError(intl, toast, intl.formatMessage(messages.error), 'learn', LinkChunk, error, () => {
      const isShortOfNear = getNearErrorType(error) === ErrorTypes.NotEnoughNear;
      if (isShortOfNear && lackOfNearFaqLink) void openUrl(lackOfNearFaqLink);
    });
    // The failure is tracked whatever the kind of error, apart from whether the user follows the
    // link.
    track(claimEvent.FAILED);
  };

  // The callbacks are passed by position, success before failure. Both take no argument or an
  // unknown one, so swapping them may slip past the type checker.
  const { claim, status } = useClaimTokenReward(reward, celebrate, tellFailure, lessonId);
  return (
    <View style={[styles.card, style]}>
      <Winnings amount={reward.amount_human} currency={reward.token_name} status={status} onClaim={claim} />
      {status === 'inDoubt' && (
        <TextStyles.Footnote style={styles.note}>
          <FormattedMessage {...messages.unconfirmed} />
        </TextStyles.Footnote>
      )}
      <GasFee amount={fee} style={styles.fee} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Colors.white10, borderRadius: rem(16), overflow: 'hidden' },
  note: { paddingHorizontal: rem(16), paddingBottom: rem(16), color: Colors.white80 },
  fee: { borderTopWidth: 1, borderTopColor: Colors.white10 },
});
