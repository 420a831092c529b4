import { buildSettings } from '../buildSettings';
import { offerControl } from '../control';
import type { AdOutcome } from '../control/types';
import { record } from '../journal';
import type { RewardedAdEvents, RewardedAds } from './types';

const AD_DURATION = 1500;

// No ad network is built in. An empty ad stands in for it, so that what hangs on it can be tried.
let outcome: AdOutcome = buildSettings.hasAds || buildSettings.isInternal ? 'rewarded' : 'unavailable';
let serverParams: Record<string, string> = {};
const listeners: Partial<RewardedAdEvents> = {};

const tell = (call: string, details?: unknown) => record({ service: 'rewardedAds', call, details });
const isPlayable = () => outcome !== 'unavailable' && outcome !== 'loadFailed';

function setAdOutcome(next: AdOutcome): void {
  const wasPlayable = isPlayable();
  outcome = next;
  if (isPlayable() !== wasPlayable) listeners.availabilityChanged?.(isPlayable());
}

offerControl({ setAdOutcome });

export const rewardedAds: RewardedAds = {
  setServerParams(params) {
    serverParams = params;
    tell('setServerParams', params);
  },
  launchTestSuite: () => tell('launchTestSuite'),
  async isAvailable() {
    if (outcome === 'loadFailed') listeners.loadFailed?.(new Error('No ad could be loaded'));
    return isPlayable();
  },
  async show(placement) {
    tell('show', { placement });
    if (outcome !== 'rewarded' && outcome !== 'closed') {
      listeners.showFailed?.(new Error('The ad could not be shown'));
      return;
    }
    const isRewarded = outcome === 'rewarded';
    // They go with one ad only.
    const params = serverParams;
    serverParams = {};
    listeners.opened?.();
    setTimeout(() => {
      // The ad network also tells the wallet server; the sandbox does so when it reads this entry.
      if (isRewarded) {
        tell('rewarded', { placement, params });
        listeners.rewarded?.();
      }
      listeners.closed?.();
    }, AD_DURATION);
  },
  on(event, listener) {
    listeners[event] = listener;
    return () => {
      if (listeners[event] === listener) delete listeners[event];
    };
  },
};
