import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

/** Each is sent with `pool_id`. */
export const event = createAnalyticsEvents('trivia', {
  OPT_IN_TO_GAME: 'opt_in_to_game',
  START_GAME: 'start_game',
  CLAIM_WINNINGS_END_ROUND: 'claim_winnings_end_round',
  CLOSE_APP: 'close_app',
});
