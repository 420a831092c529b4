import { PATIENCE, READING_TIME } from 'src/shared/chain/patience';

/**
 * How long a request may go without an answer, in milliseconds: a phone itself may wait for ever. Who gives up a change too
 * early finds it undone, and makes it again while the first is still on its way. So those have much longer.
 */
export const getTimeLimit = (method = 'GET'): number =>
  method.toUpperCase() === 'GET' ? READING_TIME : PATIENCE;
