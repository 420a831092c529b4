/*
 * Keeps a list of the app's reports to vendor services in the world's state. Posting appends to it
 * and passes the new entries on to rewardAds, getting filters it by service, and deleting empties
 * the same array in place.
 */
import type { JournalEntry } from '../../platform/journal/types';
import { rewardAds } from '../relayer/discounts';
import { steer } from '../server/steer';
import { worldState } from '../world/World';

/** What the app told the vendor services that it has stand-ins for. */
const journal = worldState<JournalEntry[]>(() => []);

export const journalControl = [
  steer('POST journal', 'adds to what the app told vendor services', ({ world, body }) => {
    // The body may be one entry or an array of them: `flat` makes a plain list of either.
    const entries = [body as JournalEntry | JournalEntry[]].flat();
    journal(world).push(...entries);
    rewardAds(world, entries);
  }),
  steer('GET journal', 'what the app told vendor services; ?service= picks one', ({ world, query }) =>
    journal(world).filter(({ service }) => service.includes(query.get('service') ?? '')),
  ),
  steer(
    'DELETE journal',
    'forgets what the app told vendor services',
    ({ world }) => void journal(world).splice(0),
  ),
];
