/** One call to an outside service that this build stands in for (crash reports, analytics, ads and others). */
export interface JournalEntry {
  service: string;
  call: string;
  details?: unknown;
}
