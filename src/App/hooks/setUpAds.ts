import { appState } from 'platform/appState';
import { buildSettings } from 'platform/buildSettings';
import { OS } from 'platform/os';
import { adNetwork, IronSourceModule } from 'platform/rewardedAds/setUp';
import { requestTrackingPermission } from 'platform/trackingPermission';
import { ErrorReporter } from 'src/shared/errorReporter';
import { sleep } from 'src/utils/sleep';

export interface AdViewer {
  userId: string;
  segment?: string;
  gdpr: boolean;
  ccpa: boolean;
  wasAskedAboutTracking: boolean;
}

const READY_ATTEMPTS = 10;

/** The wallet is not made for children. Each of the network's partners is told so under a name of its own. */
const COPPA = false;
const COPPA_NAMES = [
  'is_child_directed',
  'AppLovin_AgeRestrictedUser',
  'inMobi_AgeRestricted',
  'Mintegral_COPPA',
  'tapjoy_coppa',
  'UnityAds_coppa',
  'Vungle_coppa',
];

/** Stops once `isCurrent` says no, so that a slow run can't put old consents over newer ones. */
export async function setUpAds(viewer: AdViewer, isCurrent: () => boolean): Promise<void> {
  const { userId, segment, gdpr, ccpa } = viewer;
  const steps = [
    waitAppIsReady,
    async () => {
      adNetwork
        .setMetaData('is_test_suite', [buildSettings.isInternal ? 'enable' : 'disable'])
        .catch(() => undefined);
    },
    () => adNetwork.trackNetworkState(true),
    () => adNetwork.setUserId(userId),
    async () => segment && adNetwork.setSegment({ segmentName: segment }),
    () => adNetwork.setConsent(gdpr),
    () => adNetwork.setMetaData('do_not_sell', [String(ccpa)]),
    ...COPPA_NAMES.map((name) => () => adNetwork.setMetaData(name, [String(COPPA)])),
    async () => IronSourceModule.setPrivacy({ ccpa, coppa: COPPA, appTracking: await mayTrack(viewer) }),
    () => adNetwork.init(buildSettings.adsAppKeys[OS], ['REWARDED_VIDEO']),
  ];
  for (const step of steps) {
    if (!isCurrent()) return;
    await step();
  }
}

/** Asked a second time, the system gives the standing answer and shows nothing. */
const mayTrack = async ({ wasAskedAboutTracking }: AdViewer) =>
  OS === 'ios' && wasAskedAboutTracking && requestTrackingPermission();

async function waitAppIsReady(): Promise<void> {
  try {
    for (let attempt = 0; attempt < READY_ATTEMPTS; attempt++) {
      if (await IronSourceModule.isReady()) return;
      await sleep(1000);
    }
  } catch {
    // Reported like a side that never gets ready.
  }
  ErrorReporter.reportException(
    new Error(`IronSource not ready after ${READY_ATTEMPTS} attempts. AppState is ${appState.getCurrent()}`),
  );
}
