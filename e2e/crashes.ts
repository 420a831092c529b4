import type { JournalEntry } from '../platform/journal/types';
import type { Wallet } from './wallet';

const RENDER_ERROR = /render_error/i;

/** Gathers what nobody caught in the page. Returns what tells them, with the screens that failed to draw. */
export function watchCrashes(wallet: Wallet): () => Promise<string[]> {
  const uncaught: string[] = [];
  wallet.page.on('pageerror', (error) => uncaught.push(error.stack || String(error)));

  return async () => {
    // The page's own journal is ahead of the sandbox's, which alone outlives a reload.
    const inPage = await wallet.around('readJournal').catch(() => []);
    const failedScreens = [await wallet.journal(), inPage as JournalEntry[]].flatMap(findRenderErrors);
    return [...new Set([...uncaught, ...failedScreens])];
  };
}

/** The app's error boundary sends an event, and then reports the error. */
function findRenderErrors(journal: JournalEntry[]): string[] {
  return journal.flatMap((entry, index) => {
    if (entry.service === 'crashReporter' || !RENDER_ERROR.test(JSON.stringify(entry))) return [];
    const report = journal.slice(index).find(({ call }) => call === 'notify');
    const { error } = (report?.details ?? {}) as { error?: { stack?: string } };
    return [`A screen failed to draw: ${error?.stack}`];
  });
}
