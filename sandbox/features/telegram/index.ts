/*
 * Links a user with Telegram from either side. Starting in the wallet gives a link to the bot's
 * page with a new random start value, and stores nothing; coming from Telegram stores a Telegram
 * account on the user's record.
 */
import { randomUUID } from 'node:crypto';
import { fields, Refusal } from '../../server/endpoint';
import { forUser } from '../../wallet/endpoints';
import type { Feature } from '../../world/Feature';

/**
 * Each endpoint serves one direction. A body that names the other is refused before anything
 * changes.
 */
function expectDirection(body: unknown, direction: string): void {
  const { linking_direction } = fields<{ linking_direction: string }>(body, 'linking_direction');
  if (linking_direction !== direction) throw new Refusal(422, 'invalid_linking_direction');
}

/** The page that stands in for Telegram's side of the linking. */
const BOT = '/files/telegram/bot.html';

export const telegram: Feature = {
  endpoints: [
    forUser('POST telegram/account_linking/initiate.json', ({ body, origin }) => {
      expectDirection(body, 'roziv_to_telegram');
      return { deep_link: `${origin}${BOT}?start=${randomUUID()}` };
    }),
    forUser('POST telegram/account_linking/complete.json', ({ body, user }) => {
      expectDirection(body, 'telegram_to_roziv');
      fields<{ token: string }>(body, 'token');
      // An existing link is kept: a second completion gets a 409 and doesn't replace it.
      if (user.current_user_telegram_account)
        throw new Refusal(409, 'already_linked', 'Telegram is linked already');
      user.current_user_telegram_account = { username: user.username };
      return { telegram_account: user.current_user_telegram_account };
    }),
  ],
};
