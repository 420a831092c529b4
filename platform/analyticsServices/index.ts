import { offerControl } from '../control';
import { createChannel } from '../control/createChannel';
import { record } from '../journal';
import type { Engagement, FirebaseAnalytics, SelfHandledCampaign, SnowplowService } from './types';

// These stand in for the vendors' services: each call goes to the journal.

const recorder = (service: string) => (call: string, details?: unknown) => record({ service, call, details });

const tellFirebase = recorder('firebaseAnalytics');

export const firebaseAnalytics: FirebaseAnalytics = {
  setUserId: (id) => tellFirebase('setUserId', { id }),
  setUserProperty: (name, value) => tellFirebase('setUserProperty', { name, value }),
  logEvent: (name, params) => tellFirebase('logEvent', { name, params }),
};

const recordSnowplow = recorder('snowplow');
let hasTracker = false;

/** Without a tracker there is nobody to send to. */
const tellSnowplow = (call: string, details: unknown) => {
  if (hasTracker) recordSnowplow(call, details);
};

export const snowplow: SnowplowService = {
  initTracker(configuration) {
    hasTracker = true;
    recordSnowplow('initTracker', configuration);
  },
  releaseTracker() {
    if (hasTracker) recordSnowplow('releaseTracker');
    hasTracker = false;
  },
  setUserId: (id) => tellSnowplow('setUserId', { id }),
  setUserProperty: (name, value) => tellSnowplow('setUserProperty', { name, value }),
  trackEvent: (name, params) => tellSnowplow('trackEvent', { name, params }),
};

const tellEngagement = recorder('engagement');

const campaigns = createChannel<SelfHandledCampaign | undefined>();
offerControl({ deliverCampaign: campaigns.send });

export const engagement: Engagement = {
  initialize: (appId) => tellEngagement('initialize', { appId }),
  trackEvent: (name, attributes) => tellEngagement('trackEvent', { name, attributes }),
  setUniqueId: (id) => tellEngagement('setUniqueId', { id }),
  setUserAttribute: (name, value) => tellEngagement('setUserAttribute', { name, value }),
  setUserName: (name) => tellEngagement('setUserName', { name }),
  setFirstName: (name) => tellEngagement('setFirstName', { name }),
  setEmail: (address) => tellEngagement('setEmail', { address }),
  setContactNumber: (number) => tellEngagement('setContactNumber', { number }),
  showInApp: () => tellEngagement('showInApp'),
  requestSelfHandledInApp: () => tellEngagement('requestSelfHandledInApp'),
  onSelfHandledInApp: campaigns.subscribe,
  reportSelfHandled: (what, campaign) => tellEngagement('reportSelfHandled', { what, campaign }),
  reportPushPermission: (isGranted) => tellEngagement('reportPushPermission', { isGranted }),
  setUpNotificationChannels: () => tellEngagement('setUpNotificationChannels'),
  setAppStatus: (status) => tellEngagement('setAppStatus', { status }),
  logout: () => tellEngagement('logout'),
};
