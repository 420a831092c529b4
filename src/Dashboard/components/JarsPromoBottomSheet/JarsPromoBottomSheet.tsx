/*
 * Connects the promotional offer to the store, analytics and links. The hook says whether, when
 * and with what the offer is made, JarOfferSheet runs its opening and closing, and Content shows
 * it.
 */
import { jarsActions } from 'src/Grow/store/jarsSlice';
import { analytics } from 'src/shared/analytics/analytics';
import { promoPopupEvent } from 'src/shared/analytics/growEvents';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppDispatch } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { useJarsPromoBottomSheet } from '../../hooks/useJarsPromoBottomSheet';
import { JarOfferSheet } from '../JarOffer/JarOfferSheet';
import { Content } from './Content';

/** Offers the jar of the configured link, once for each link. */
export function JarsPromoBottomSheet() {
  const dispatch = useAppDispatch();
  const { shouldShow, deeplink, delay, imageUrl } = useJarsPromoBottomSheet();
  // Puts the link into each event, so the figures of different promotions can be told apart.
  const track = (event: string) => analytics.trackEvent(event, { deeplink });

  // Runs for any way of closing, so a press on a button is tracked first as a click and then as a
  // closing.
  const onClose = () => {
    // Must come before the save, or the mark would not be in what is saved.
    dispatch(jarsActions.setPromoPopupWasShown(deeplink));
    // Saved at once: otherwise a restart right after it would offer the jar again.
    dispatch(saveNow());
    track(promoPopupEvent.CLOSED);
  };

  return (
    <JarOfferSheet
      isDue={shouldShow}
      delay={delay}
      onOpen={() => track(promoPopupEvent.HAS_SEEN)}
      onClose={onClose}
    >
      {(close) => (
        <Content
          imageUrl={imageUrl}
          onClose={() => {
            track(promoPopupEvent.CLOSE_BUTTON_CLICKED);
            close();
          }}
          onAccept={() => {
            track(promoPopupEvent.CTA_BUTTON_CLICKED);
            close();
            // Started after the sheet is told to close, and not awaited.
            void openUrl(deeplink);
          }}
        />
      )}
    </JarOfferSheet>
  );
}
