import type { BN } from 'src/utils/decimal';
import { isSameId } from 'src/utils/ids';
import { isRewardExpired } from './drawTime';
import { RewardOfferState, type OfferId, type RewardOffer } from './types';

/** What a prize draw means for this user right now. */
export const RewardOfferStatus = {
  /** Open, but there is too little in the user's jars. */
  IN_PROGRESS: 'in_progress',
  AVAILABLE: 'available',
  OPTED_IN: 'opted_in',
  /** Entered and over, without a result to show. */
  OPTED_IN_EXPIRED: 'opted_in_expired',
  /** The result is known, and the user has not opened it yet. */
  CAN_CHECK_WINNERS: 'can_check_winners',
  WINNER: 'winner',
  LOSER: 'loser',
  /** The draw is over, and the user had no part in it. */
  EXPIRED: 'expired',
  COMING_SOON: 'coming_soon',
} as const;
export type RewardOfferStatus = (typeof RewardOfferStatus)[keyof typeof RewardOfferStatus];

const FINISHED: readonly RewardOfferStatus[] = [
  RewardOfferStatus.OPTED_IN_EXPIRED,
  RewardOfferStatus.CAN_CHECK_WINNERS,
  RewardOfferStatus.WINNER,
  RewardOfferStatus.LOSER,
  RewardOfferStatus.EXPIRED,
];

export const isFinishedStatus = (status: RewardOfferStatus) => FINISHED.includes(status);

export const isWinnerOf = (offer: RewardOffer) => offer.prizedraw?.your_win_state === 'won';
const isLoserOf = (offer: RewardOffer) => offer.prizedraw?.your_win_state === 'lost';

/** `staked`: what is in the user's jars. `openedIds`: offers whose result the user has opened. */
export function statusOfReward(
  offer: RewardOffer,
  staked: BN,
  openedIds: readonly OfferId[],
  isWinLoseEnabled: boolean,
): RewardOfferStatus {
  if (offer.state === RewardOfferState.COMING_SOON) return RewardOfferStatus.COMING_SOON;
  if (!isRewardExpired(offer)) {
    if (offer.reward) return RewardOfferStatus.OPTED_IN;
    return staked.gte(offer.required_roziv) ? RewardOfferStatus.AVAILABLE : RewardOfferStatus.IN_PROGRESS;
  }
  if (!offer.reward) return RewardOfferStatus.EXPIRED;

  const isDecided = isWinnerOf(offer) || isLoserOf(offer);
  if (!isWinLoseEnabled || !isDecided) return RewardOfferStatus.OPTED_IN_EXPIRED;
  if (!openedIds.some((id) => isSameId(id, offer.id))) return RewardOfferStatus.CAN_CHECK_WINNERS;
  return isWinnerOf(offer) ? RewardOfferStatus.WINNER : RewardOfferStatus.LOSER;
}

export function getWinStatusForAnalytics(offer?: RewardOffer) {
  if (offer && isWinnerOf(offer)) return offer.prizedraw?.winners?.length === 1 ? 'win-one' : 'win-many';
  return offer && isLoserOf(offer) ? 'lose' : 'none';
}
