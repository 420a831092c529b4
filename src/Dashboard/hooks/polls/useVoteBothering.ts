/*
 * Tells whether to remind the user of a poll, and notes when that was done. Both setters write the
 * same time for the poll, one as now and one far ahead, so there is no separate flag for "no
 * more".
 */
import { addYears, getUnixTime } from 'date-fns';
import { useCurrentRouteName } from 'src/shared/navigation/useCurrentRouteName';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { daoActions } from '../../store/polls/daoSlice';
import { getIsReminderDue, getRemindedPoll } from '../../store/polls/reminderSelectors';

/**
 * Years added to today.
 */
const NEVER = 999;

/** The reminder of a poll, which comes on the home screen alone. */
export function useVoteBothering() {
  const dispatch = useAppDispatch();
  const isOnHome = useCurrentRouteName() === 'Home';
  const isDue = useAppSelector(getIsReminderDue);
  const pollId = useAppSelector(getRemindedPoll)?.poll.id ?? '';
  const setTime = (time: Date) =>
    dispatch(daoActions.setLastBotheringTime({ pollId, time: getUnixTime(time) }));
  return {
    pollId,
    isNeedToBother: isOnHome && isDue,
    setBothered: () => setTime(new Date()),
    dontBotherAnymore: () => setTime(addYears(new Date(), NEVER)),
  };
}
