/*
 * Chooses what stands at the foot of the trivia card and carries out joining and starting.
 * `Footer` combines the trivia state with the balance and returns the first case that fits, so the
 * order of its checks is their priority. `useFooterActions` does the work: a join reports through
 * `onJoin`, and a start leads to another screen. The busy flag of a join comes from the trivia
 * hook, that of a start is kept here.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import {
  getAreBalancesLoaded,
  getFormattedAvailableRozivBalance,
} from 'src/shared/chain/balances/balancesSelectors';
import { handleError } from 'src/shared/errors/handleError';
import { useIsMounted } from 'src/shared/hooks/useIsMounted';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { RunError } from 'src/shared/relayer/RunError';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { LinkChunk } from 'src/shared/ui/LinkChunk';
import { BN } from 'src/utils/decimal';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { ErrorTypes, getNearErrorType, isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { event } from '../../../../events';
import { useTrivia } from '../../../../hooks/useTrivia';
import { useTriviaNavigation } from '../../../../hooks/useTriviaNavigation';
import { getIsRoundOver } from '../../../../store/triviaSelectors';
import { Join } from './Join';
import { Loading } from './Loading';
import { Missed } from './Missed';
import { NoBalance } from './NoBalance';
import { Pending } from './Pending';
import { StartButton } from './StartButton';
import { Success } from './Success';

const messages = {
  cantJoin: {
    id: 'Trivia.components.Trivia.Card.Footer.index.messages.cantJoin',
    defaultMessage: 'Can’t join to the Trivia',
  },
  cantStart: {
    id: 'Trivia.components.Trivia.Card.Footer.index.messages.cantStart',
    defaultMessage: 'Can’t start the Trivia',
  },
};

/** The time between a good start and the first round's banner. */
const START_DELAY = 1000;

/** The one thing that the user can do next with the pool. `onJoin` runs after a join that has succeeded. */
export function Footer({ onJoin }: { onJoin: () => void }) {
  const trivia = useTrivia();
  const { pool, isJoining } = trivia;
  const balance = useAppSelector(getFormattedAvailableRozivBalance);
  const areBalancesLoaded = useAppSelector(getAreBalancesLoaded);
  const { join, start, isStarting } = useFooterActions(onJoin);

  // A place whose fee never left is none yet.
  const membership = trivia.isPending && trivia.isFeeUnpaid ? undefined : trivia.membership;
  // A pending place with an unpaid fee was turned into undefined above, so its owner is treated as
  // a newcomer and can join again.
  const isMember = membership !== undefined && (trivia.isJoinedToGame || trivia.isPending);
  // A balance that isn't read yet is not too low.
  const isTooPoor = areBalancesLoaded && !new BN(balance).gte(pool?.join_fee.human ?? 0);

  // Busy comes first, so a balance or membership that changes midway doesn't replace the loader.
  if (isJoining || isStarting) return <Loading />;
  if (trivia.isChanceMissed || trivia.isFullRound) return <Missed />;
  // A low balance mustn't hide a member's place. With a fee of 5 and a balance of 3, a newcomer
  // gets NoBalance and a pending member gets Pending.
  if (isTooPoor && !isMember) return <NoBalance />;
  if (!membership) {
    return (
      <Join serviceFee={pool?.service_fee.human ?? ''} joinFee={pool?.join_fee.human ?? ''} onJoin={join} />
    );
  }
  // Pending outranks a started game: the start button has to wait for the confirmation.
  if (trivia.isPending) return <Pending />;
  return trivia.isGameStarted ? <StartButton onPress={start} /> : <Success />;
}

function useFooterActions(onJoin: () => void) {
  const intl = useIntl();
  const toast = useToast();
  const store = useAppStore();
  const { pool, askToJoin, start: startRound, catchUp } = useTrivia();
  const { replace } = useTriviaNavigation();
  const { lackOfNearFaqLink } = useInternalLinks();
  const isSameUser = useIsSameUser();
  const isMounted = useIsMounted();
  const [isStarting, setStarting] = useState(false);
  const track = (name: string) => analytics.trackEvent(name, { pool_id: pool?.id });

  const join = async () => {
    triggerHaptic('impactMedium');
    try {
      await askToJoin();
      // The user may have changed during the wait, and then the result doesn't concern the present
      // one. The catch branch checks the same.
      if (!isSameUser()) return;
      // Just the callback depends on the card still being there; the join is tracked either way.
      if (isMounted.current) onJoin();
      track(event.OPT_IN_TO_GAME);
      triggerHaptic('notificationSuccess');
    } catch (error) {
      if (!isSameUser()) return;
      triggerHaptic('notificationError');
      // A RunError with a known outcome is turned into its own text. Other errors, and those with
      // an unknown outcome, are passed on whole.
      const reason =
        error instanceof RunError && !isUnknownOutcome(error) ? intl.formatMessage(error.description) : error;
      // The callback opens the help link just for a shortage of NEAR, and does nothing if there is
      // no link.
      handleError(intl, toast, intl.formatMessage(messages.cantJoin), 'trivia', LinkChunk, reason, () => {
        const isShortOfNear = getNearErrorType(error) === ErrorTypes.NotEnoughNear;
        if (isShortOfNear && lackOfNearFaqLink) void openUrl(lackOfNearFaqLink);
      });
    }
  };

  /** Gives the question at which the round stands: an earlier start may have seemed to fail. */
  const begin = async () => {
    try {
      return (await startRound()).membership.quiz_progress?.question_index ?? 0;
    } catch (error) {
      // If catching up fails too, or finds no question, the first error is thrown, as it tells why
      // the start failed. Index 0 is a valid answer, so the check is for undefined and not for a
      // falsy value.
      const openIndex = await catchUp().catch(() => undefined);
      if (openIndex === undefined) throw error;
      return openIndex;
    }
  };

  const start = async () => {
    if (isStarting) return;
    // Tracked at the tap, before the outcome is known, unlike a join.
    track(event.START_GAME);
    triggerHaptic('impactMedium');
    setStarting(true);
    try {
      // Throws just when neither the start nor catching up gave a question.
      const index = await begin();
      triggerHaptic('notificationSuccess');
      // Busy until the next screen stands: a second tap would start again.
      setTimeout(() => replace('Loading', { index }), START_DELAY);
    } catch (error) {
      // Cleared on failure alone, to let the user try again.
      setStarting(false);
      triggerHaptic('notificationError');
      const title = intl.formatMessage(messages.cantStart);
      toast.show(
        ToastFabric.notification(title, getErrorMessage(error, intl), {
          eventType: NotificationEventType.FAILURE,
        }),
      );
      // The round may have begun all the same, and have run out since.
      if (isMounted.current && getIsRoundOver(store.getState())) replace('Summary');
    }
  };

  return { join, start, isStarting };
}
