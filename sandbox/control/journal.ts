import type { JournalEntry } from '../../platform/journal/types';
import { rewardAds } from '../relayer/discounts';
import { endpoint } from '../server/endpoint';
import { worldState } from '../world/World';

/** What the app told the vendor services that it has stand-ins for. */
const journal = worldState<JournalEntry[]>(() => []);

export const journalControl = [
  endpoint('POST journal', ({ world, body }) => {
    const entries = [body as JournalEntry | JournalEntry[]].flat();
    journal(world).push(...entries);
    rewardAds(world, entries);
  }),
  endpoint('GET journal', ({ world, query }) =>
    journal(world).filter(({ service }) => service.includes(query.get('service') ?? '')),
  ),
  endpoint('DELETE journal', ({ world }) => void journal(world).splice(0)),
];
