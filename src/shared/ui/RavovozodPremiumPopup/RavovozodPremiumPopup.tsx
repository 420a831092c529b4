/*
 * Chooses the words and the destination of a Premium promotion by its mode and hands both to a
 * base component that does the drawing. A press on the action closes the popup, records the click
 * and then opens either the paywall or the app market page. Closing it by `onClose` records
 * nothing here.
 */
import { analytics } from 'src/shared/analytics/analytics';
import { useOpenRavovozodAppInMarket } from 'src/shared/ravovozod/useOpenRavovozodAppInMarket';
import { useOpenRavovozodPaywall } from 'src/shared/ravovozod/useOpenRavovozodPaywall';
import type { PopupBodyProps } from '../PopupPresenter/PopupPresenter';
import { RavovozodPremiumPopupBase } from './RavovozodPremiumPopupBase';

const messages = {
  earnMore: {
    id: 'shared.ui.RavovozodPremiumPopup.RavovozodPremiumPopup.earnMore',
    defaultMessage: 'Earn more',
  },
  premiumBenefits: {
    id: 'shared.ui.RavovozodPremiumPopup.RavovozodPremiumPopup.premiumBenefits',
    defaultMessage: '• 1,000 more steps earning ROZIV{br}• Other Premium benefits',
  },
  redirectingToRavovozod: {
    id: 'shared.ui.RavovozodPremiumPopup.RavovozodPremiumPopup.redirectingToRavovozod',
    defaultMessage: 'Redirecting to Ravovozod',
  },
  downloadRavovozod: {
    id: 'shared.ui.RavovozodPremiumPopup.RavovozodPremiumPopup.downloadRavovozod',
    defaultMessage: 'Download Ravovozod',
  },
  installRavovozod: {
    id: 'shared.ui.RavovozodPremiumPopup.RavovozodPremiumPopup.installRavovozod',
    defaultMessage: 'Install Ravovozod app to get Ravovozod Premium.',
  },
  installNow: {
    id: 'shared.ui.RavovozodPremiumPopup.RavovozodPremiumPopup.installNow',
    defaultMessage: 'Install now',
  },
  redirectingToAppMarket: {
    id: 'shared.ui.RavovozodPremiumPopup.RavovozodPremiumPopup.redirectingToAppMarket',
    defaultMessage: 'Redirecting to app market',
  },
};

/**
 * Each member needs an entry in `texts`, since the popup looks its words up by mode.
 */
export enum Mode {
  earnMore = 'earnMore',
  downloadApp = 'downloadApp',
}

/**
 * The keys of an entry are the base component's prop names, because the entry is spread into it.
 * Renaming one here means renaming it there.
 */
const texts = {
  [Mode.earnMore]: {
    title: messages.earnMore,
    subtitle: messages.premiumBenefits,
    action: messages.earnMore,
    tooltip: messages.redirectingToRavovozod,
  },
  [Mode.downloadApp]: {
    title: messages.downloadRavovozod,
    subtitle: messages.installRavovozod,
    action: messages.installNow,
    tooltip: messages.redirectingToAppMarket,
  },
};

/** Leads to the companion app's Premium, or first to the app itself. */
export function RavovozodPremiumPopup({
  close,
  mode,
  analyticsLocation,
}: PopupBodyProps & { mode: Mode; analyticsLocation: string }) {
  // Both hooks run whatever the mode is, since the order of hooks must stay the same between
  // renders. The choice between their results waits until the press.
  const openPaywall = useOpenRavovozodPaywall();
  const openStorePage = useOpenRavovozodAppInMarket();

  // The popup is told to close before the other screen or app is opened, and the click is recorded
  // before that too. The event carries the caller's location but not the mode. `void` drops the
  // result, so nothing here waits for the opening to finish.
  const act = () => {
    close();
    analytics.trackEvent('wallet_vaz_premium_promo_popup_clicked', { location: analyticsLocation });
    void (mode === Mode.earnMore ? openPaywall() : openStorePage());
  };

  return <RavovozodPremiumPopupBase {...texts[mode]} onAction={act} onClose={close} />;
}
