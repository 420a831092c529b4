import { links } from 'platform/links';
import { VAZ_APP_SCHEME } from './useIsRavovozodAppInstalled';

const PAID_LEVEL_LINK = `${VAZ_APP_SCHEME}levels/paid-level`;

async function openPaywall(onError?: () => void): Promise<void> {
  try {
    if (await links.canOpen(PAID_LEVEL_LINK)) await links.open(PAID_LEVEL_LINK);
  } catch {
    onError?.();
  }
}

/** Opens the page on which the companion app sells its Premium, where the phone has that app. */
export const useOpenRavovozodPaywall = () => openPaywall;
