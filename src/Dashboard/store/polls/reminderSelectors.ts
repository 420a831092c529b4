import type { RootState } from 'src/App/store/rootReducer';
import { getIsClaimAllActive } from 'src/ClaimAll/store/claimAllSelectors';
import { getPaymentRecord } from 'src/shared/payments/paymentNotesSlice';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { isSameId } from 'src/utils/ids';
import { getShouldShowRestakePopup } from '../home/offerSelectors';
import { getDao, getLastBotheringTime } from './daoSelectors';
import { hasEnded } from './daysTillEnd';
import { getVotePurpose } from './pollRequests';

export const feature_cta_poll_id = featureFlag('feature_cta_poll_id', '');
const feature_vote_bothering_min_period = featureFlag('feature_vote_bothering_min_period', 86_400);

/** The poll that the server wants users to be reminded of, if it is at hand. */
export function getRemindedPoll(state: RootState) {
  const id = feature_cta_poll_id.select(state);
  return id ? Object.values(getDao(state).polls).find(({ poll }) => isSameId(poll.id, id)) : undefined;
}

/** Whether to remind the user of that poll now, wherever they are. */
export function getIsReminderDue(state: RootState): boolean {
  const { poll, remoteAnswer, localAnswer } = getRemindedPoll(state) ?? {};
  if (!poll?.drawer || hasEnded(poll) || (remoteAnswer ?? localAnswer)) return false;
  // A vote that is paid for, or may be, is not asked for again while the server still counts.
  if (getPaymentRecord(getVotePurpose(poll.id))(state)) return false;
  const pause = Date.now() / 1000 - (getLastBotheringTime(poll.id)(state) ?? 0);
  return (
    pause > feature_vote_bothering_min_period.select(state) &&
    !getIsClaimAllActive(state) &&
    !getShouldShowRestakePopup(state)
  );
}
