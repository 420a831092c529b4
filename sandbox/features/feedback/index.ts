/*
 * Stores the reviews that users post, in a list for each account, and lets tests read them back.
 */
import { fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import type { Feature } from '../../world/Feature';
import { accountState } from '../../world/World';

interface Review {
  body: string;
  is_positive: boolean;
}

const reviews = accountState<Review[]>(() => []);

export const feedback: Feature = {
  endpoints: [
    forUser('POST feedback.json', ({ world, user, body }) => {
      // Appends, so a user can write more than one review, and the switch gives them oldest first.
      reviews(world, user.account_id).push(fields<Review>(body, 'body', 'is_positive'));
    }),
  ],
  control: [
    steer('GET feedback/:account', 'what a user has written about the app', ({ world, parts }) =>
      reviews(world, parts.account),
    ),
  ],
};
