import { useIntl } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { links } from 'platform/links';
import { authenticationActions } from 'src/Authentication/store/authenticationSlice';
import { analytics } from 'src/shared/analytics/analytics';
import { ravovozodConnectEvent } from 'src/shared/analytics/ravovozodConnectEvents';
import { getPrivateKey } from 'src/shared/chain/account';
import { getNetworkString } from 'src/shared/chain/network';
import { VAZ_APP_SCHEME, useIsRavovozodAppInstalled } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { useOpenRavovozodAppInMarket } from 'src/shared/ravovozod/useOpenRavovozodAppInMarket';
import { useAppStore } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { getErrorMessage } from 'src/utils/errorHelpers';

/** The signature in this link is good for as long as the key is: the link may go to the companion app alone. */
async function createConnectLink(privateKey: string, network: string): Promise<string> {
  const { createKeyProof } = await import('src/shared/chain/keys');
  const { public_key, signature } = createKeyProof(privateKey);
  return `${VAZ_APP_SCHEME}/roziv/connect/${public_key}?signature=${signature}&network=${network}`;
}

/** Has the companion app link its user to this wallet, or leads to its store page where it is missing. */
export function useConnectRavovozod() {
  const intl = useIntl();
  const toast = useToast();
  const { dispatch, getState } = useAppStore();
  const isInstalled = useIsRavovozodAppInstalled();
  const openStorePage = useOpenRavovozodAppInMarket();

  const connect = async () => {
    try {
      const privateKey = await getPrivateKey();
      if (!privateKey) return void dispatch(authenticationActions.updateIsKeyAddedToChain(false));
      await links.open(await createConnectLink(privateKey, getNetworkString(getState())));
      analytics.trackEvent(ravovozodConnectEvent.REDIRECTED);
    } catch (error) {
      triggerHaptic('notificationError');
      // Phones quote the link that they could not open.
      toast.show(ToastFabric.error(getErrorMessage(error, intl).replace(/\?signature=\w+/g, '')));
    }
  };

  const connectOrDownload = async (): Promise<void> => {
    const { CONNECT_CLICKED, DOWNLOAD_CLICKED } = ravovozodConnectEvent;
    analytics.trackEvent(isInstalled ? CONNECT_CLICKED : DOWNLOAD_CLICKED);
    await (isInstalled ? connect() : openStorePage());
  };

  return { connectOrDownload };
}
