import { differenceInDays } from 'date-fns';
import type { IntlShape } from 'react-intl';
import type { AuthenticationMethod } from '../../store/security/securityApi';

/** The values of a line that says when a method was added. */
export const getDateTime = (intl: IntlShape, { created_at }: AuthenticationMethod) => ({
  date: intl.formatDate(created_at * 1000, { month: 'short', day: 'numeric', year: 'numeric' }),
  time: intl.formatTime(created_at * 1000, { hour: 'numeric', minute: 'numeric', hour12: true }),
});

/** Whole days since the last use; 0 where the server names none. */
export const getDaysDiff = ({ last_used_at }: AuthenticationMethod) =>
  last_used_at ? Math.max(0, differenceInDays(Date.now(), last_used_at * 1000)) : 0;
