/** Starts each step after the one before has ended. The first failure ends the run; later steps never start. */
export async function syncPromises<Result>(steps: readonly (() => Promise<Result>)[]): Promise<Result[]> {
  const results: Result[] = [];
  for (const step of steps) results.push(await step());
  return results;
}
