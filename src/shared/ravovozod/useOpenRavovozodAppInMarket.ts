import { useCallback, useEffect } from 'react';
import { buildSettings } from 'platform/buildSettings';
import { links } from 'platform/links';
import { OS } from 'platform/os';
import { storeSheet } from 'platform/storeSheet';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useIsRavovozodAppInstalled } from './useIsRavovozodAppInstalled';

const storeCampaign = featureFlag('feature_ravovozod_store_campaign', 'roziv_wallet');

/** Tells the store which installs the wallet has brought; empty: none. */
export const useRavovozodStoreCampaign = () => useFeatureFlag(storeCampaign);

const { packageId, appStoreId, appStoreSlug, appStoreProviderId } = buildSettings.companionApp;

const [WEB_PAGE, STORE_LINK] =
  OS === 'ios'
    ? [
        `https://apps.apple.com/app/apple-store/id${appStoreId}`,
        `itms-apps://apps.apple.com/app/${appStoreSlug}/id${appStoreId}`,
      ]
    : [`https://play.google.com/store/apps/details?id=${packageId}`, `market://details?id=${packageId}`];

const openPlainPage = () => links.open(WEB_PAGE).catch(() => links.open(STORE_LINK));

function openWithCampaign(campaign: string): Promise<void> {
  if (OS === 'ios') return storeSheet.presentViewController(true);
  const referrer = new URLSearchParams({ utm_source: campaign }).toString();
  return links.open(`${WEB_PAGE}&referrer=${encodeURIComponent(referrer)}`);
}

/** Opens the companion app's page in the phone's store. Never fails, and doesn't wait for the page. */
export function useOpenRavovozodAppInMarket(): () => Promise<void> {
  const isInstalled = useIsRavovozodAppInstalled();
  const campaign = useRavovozodStoreCampaign();

  useEffect(() => {
    if (OS !== 'ios' || isInstalled || !campaign) return;
    storeSheet
      .loadProductWithParameters({
        iTunesItemIdentifier: appStoreId,
        campaignToken: campaign,
        providerToken: appStoreProviderId,
      })
      .catch(() => undefined);
  }, [campaign, isInstalled]);

  return useCallback(async () => {
    const opening = campaign ? openWithCampaign(campaign).catch(openPlainPage) : openPlainPage();
    opening.catch(() => undefined);
  }, [campaign]);
}
