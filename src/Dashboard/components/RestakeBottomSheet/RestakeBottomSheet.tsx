/*
 * Connects the loyalty offer to the store, the statistics and the link it leads to. A hook decides
 * whether the sheet is due, and opening it marks it in the store as shown.
 */
import { analytics } from 'src/shared/analytics/analytics';
import { restakePopupEvent } from 'src/shared/analytics/growEvents';
import { openUrl } from 'src/shared/links/openUrl';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch } from 'src/shared/store/hooks';
import { useShouldShowRestakePopup } from '../../hooks/useShouldShowRestakePopup';
import { restakeActions } from '../../store/home/restakePopupSlice';
import { JarOfferSheet } from '../JarOffer/JarOfferSheet';
import { Content } from './Content';

/**
 * The value goes to `openUrl` as it is, so it has to be something that can be opened, like the
 * path here.
 */
const feature_restake_popup_deeplink = featureFlag(
  'feature_restake_popup_deeplink',
  '/grow/product/365d_16apy_loyal',
);

/** Thanks the user once, with a jar that not everybody is offered. */
export function RestakeBottomSheet() {
  const dispatch = useAppDispatch();
  const link = useFeatureFlag(feature_restake_popup_deeplink);

  const onOpen = () => {
    analytics.trackEvent(restakePopupEvent.HAS_SEEN);
    dispatch(restakeActions.setRestakePopupWasShown());
  };

  return (
    <JarOfferSheet
      isDue={useShouldShowRestakePopup()}
      onOpen={onOpen}
      onClose={() => analytics.trackEvent(restakePopupEvent.CLOSED)}
    >
      {(close) => (
        <Content
          onClose={() => {
            // Tells this button from other ways of closing; CLOSED is sent from the sheet's own
            // `onClose`.
            analytics.trackEvent(restakePopupEvent.CLOSE_BUTTON_CLICKED);
            close();
          }}
          onAccept={() => {
            analytics.trackEvent(restakePopupEvent.CTA_BUTTON_CLICKED);
            // Closing comes first, so that the sheet does not lie over what the link opens.
            close();
            void openUrl(link);
          }}
        />
      )}
    </JarOfferSheet>
  );
}
