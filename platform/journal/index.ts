import { buildSettings } from '../buildSettings';
import { offerControl } from '../control';
import type { JournalEntry } from './types';

const KEPT_ENTRIES = 1000;
const POST_DELAY = 300;

const entries: JournalEntry[] = [];
let unsent: JournalEntry[] = [];

/** A copy that later changes to the caller's objects can't reach. */
const snapshot = (entry: JournalEntry): JournalEntry =>
  JSON.parse(
    JSON.stringify(entry, (_key, value) =>
      value instanceof Error ? { name: value.name, message: value.message } : value,
    ),
  );

function post(): void {
  const body = JSON.stringify(unsent);
  unsent = [];
  // A lost report is no reason to disturb the app.
  fetch(buildSettings.journalUrl, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body,
  })
    // An answer that is never read stays in memory.
    .then((answer) => answer.text())
    .catch(() => undefined);
}

/** Notes a call to an outside service. Never fails. Callers leave out keys, phrases and tokens. */
export function record(entry: JournalEntry): void {
  try {
    const copy = snapshot(entry);
    entries.push(copy);
    if (entries.length > KEPT_ENTRIES) entries.shift();
    if (!buildSettings.journalUrl) return;
    if (unsent.length === 0) setTimeout(post, POST_DELAY);
    unsent.push(copy);
  } catch {
    // Details that can't be written as JSON.
  }
}

export const readJournal = (): JournalEntry[] => [...entries];

offerControl({ readJournal });
