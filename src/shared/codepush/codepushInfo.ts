import { otaUpdates } from 'platform/otaUpdates';

/** Which script runs: `codeBundleId` is empty when it is the one that came with the installed app. */
export const CodepushInfo: { readonly codeBundleId: string } = setupVazCodepush();

function setupVazCodepush() {
  return { codeBundleId: otaUpdates.running?.packageHash ?? '' };
}

/** The label of the running over-the-air update, or null when none runs. */
export async function getCodePushVersion(): Promise<string | null> {
  return (await otaUpdates.getUpdateMetadata('running'))?.label ?? null;
}
