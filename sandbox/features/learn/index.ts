import type { ListMeta } from '../../../src/Learn/store/records';
import { Answer, Refusal } from '../../server/endpoint';
import { forUser } from '../../wallet/endpoints';
import type { Feature } from '../../world/Feature';
import { lessonsAt, questsAt } from './lessons';

const PAGE_SIZE = 3;

function pageOf(items: unknown[], query: URLSearchParams, available = items.length): Answer {
  const page = Number(query.get('page') || 1);
  const meta: ListMeta = {
    total_available: available,
    next_page: page * PAGE_SIZE < items.length ? String(page + 1) : null,
  };
  return new Answer(items.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE), meta);
}

/** wallet_quests_enabled turns the quests on. */
export const learn: Feature = {
  endpoints: [
    // None counts as available while nobody can take one: the home screen's tile would advertise them.
    forUser('GET lessons.json', ({ origin, query }) => pageOf(lessonsAt(origin), query, 0)),
    forUser('GET lessons/:id.json', ({ origin, parts }) => {
      const lesson = lessonsAt(origin).find(({ id }) => String(id) === parts.id);
      if (!lesson) throw new Refusal(404, 'lesson_not_found');
      return lesson;
    }),
    forUser('GET quests.json', ({ origin, query }) => pageOf(questsAt(origin), query)),
  ],
};
