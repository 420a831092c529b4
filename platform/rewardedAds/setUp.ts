import { record } from '../journal';
import type { AdCompanion, AdNetwork } from './types';

const tell = async (call: string, details: unknown) => record({ service: 'adNetwork', call, details });

/** Stands in for the vendor's service: its calls go to the journal. */
export const adNetwork: AdNetwork = {
  setMetaData: (name, values) => tell('setMetaData', { name, values }),
  trackNetworkState: (isOn) => tell('trackNetworkState', { isOn }),
  setUserId: (id) => tell('setUserId', { id }),
  setSegment: (segment) => tell('setSegment', segment),
  setConsent: (isGiven) => tell('setConsent', { isGiven }),
  init: (appKey, adUnits) => tell('init', { appKey, adUnits }),
};

export const IronSourceModule: AdCompanion = {
  // The stand-in has no native side to wait for.
  isReady: async () => true,
  setPrivacy: (privacy) => tell('setPrivacy', privacy),
};
