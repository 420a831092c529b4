/*
 * Tells each account which sections hold something new. The world keeps an edition number per
 * section, and each account keeps the edition that it last recorded. Control raises the former,
 * recording copies it to the account, and the list compares the two.
 */
import type { AccountPreview, AccountPreviewType } from '../../src/shared/api/appApi';
import { fields, Refusal } from '../server/endpoint';
import { steer } from '../server/steer';
import { accountState, worldState } from '../world/World';
import { forUser } from './endpoints';

type Editions = Record<AccountPreviewType, number>;

/** How often the content of a section has changed. */
const editions = worldState<Editions>(() => ({
  lessons: 0,
  quests: 0,
  rewards: 0,
  polls: 0,
  jar_products: 0,
  dao_topics: 0,
  redeemable_rewards: 0,
}));

const seenEditions = accountState<Partial<Editions>>(() => ({}));

export const accountPreviews = [
  forUser('GET account_previews.json', ({ world, user, query }) => {
    const seen = seenEditions(world, user.account_id);
    // Without `types`, or with an empty one, this is an empty list, which stands for all sections.
    const asked = query.get('types')?.split(',').filter(Boolean) ?? [];
    const all = Object.entries(editions(world)) as [AccountPreviewType, number][];
    const items = all
      .filter(([type]) => asked.length === 0 || asked.includes(type))
      .map(([type, edition]): AccountPreview => {
        const known = seen[type];
        // A section that was never recorded has no record but isn't different. Recorded at 0 and
        // raised to 1 by news, it is different until it is recorded again.
        return { type, no_record: known === undefined, is_different: known !== undefined && known < edition };
      });
    return { items };
  }),

  forUser('POST account_previews/record.json', ({ world, user, body }) => {
    const { types } = fields<{ types: AccountPreviewType[] }>(body, 'types');
    const seen = seenEditions(world, user.account_id);
    for (const type of types) seen[type] = editions(world)[type];
  }),
];

export const accountPreviewsControl = [
  steer('POST news/:type', 'something new appears in a section', ({ world, parts }) => {
    const type = parts.type as AccountPreviewType;
    // Compares with undefined because editions start at 0, which is falsy too.
    if (editions(world)[type] === undefined) throw new Refusal(404, 'section_not_found');
    editions(world)[type] += 1;
  }),
];
