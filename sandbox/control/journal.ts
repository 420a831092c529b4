import type { JournalEntry } from '../../platform/journal/types';
import { endpoint } from '../server/endpoint';
import { worldState } from '../world/World';

/** What the app told the vendor services that it has stand-ins for. */
const journal = worldState<JournalEntry[]>(() => []);

export const journalControl = [
  endpoint(
    'POST journal',
    ({ world, body }) => void journal(world).push(...[body as JournalEntry | JournalEntry[]].flat()),
  ),
  endpoint('GET journal', ({ world, query }) =>
    journal(world).filter(({ service }) => service.includes(query.get('service') ?? '')),
  ),
  endpoint('DELETE journal', ({ world }) => void journal(world).splice(0)),
];
