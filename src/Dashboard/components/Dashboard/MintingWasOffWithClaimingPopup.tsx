/*
 * Tells a returning user that minting is active again, names the dates that were missed and offers
 * to claim. An outer component checks that there is a pause, and an inner one does the work with a
 * pause it can rely on. The claim button closes the popup and hands over to the caller's
 * `onPressCTA`, while closing the card goes through the handler from usePausePopupEvents.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import picture from 'assets/images/home/claiming.webp';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import type { MintingPause } from 'src/shared/api/appApi';
import { Button, Colors, TextStyles, rem } from 'src/shared/design';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PopupCard } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { usePausePopupEvents } from '../../hooks/usePausePopupEvents';
import { getPauseDates } from './getPauseDates';

/**
 * The one-day and the period texts are whole sentences of their own, because the words around the
 * dates change too ("on" against "between"), and translations may differ further.
 */
const messages = {
  header: {
    id: 'Dashboard.components.Dashboard.MintingWasOffWithClaimingPopup.header',
    defaultMessage: 'Minting is now active',
  },
  messagePeriod: {
    id: 'Dashboard.components.Dashboard.MintingWasOffWithClaimingPopup.messagePeriod',
    defaultMessage:
      'Because you’ve been away, we’ve not been minting ROZIV for you between { dateFrom } - { dateTo }',
  },
  messageOneDay: {
    id: 'Dashboard.components.Dashboard.MintingWasOffWithClaimingPopup.messageOneDay',
    defaultMessage: 'Because you’ve been away, we’ve not been minting ROZIV for you on { date }',
  },
  claim: {
    id: 'Dashboard.components.Dashboard.MintingWasOffWithClaimingPopup.claim',
    defaultMessage: 'Claim',
  },
};

interface Props extends PopupBodyProps {
  mintingPause?: MintingPause;
  onPressCTA: () => void;
}

/**
 * The check lives outside the inner component because hooks can't follow a conditional return.
 * When the pause disappears from the props, the inner popup unmounts without calling `onPressCTA`.
 */
export const MintingWasOffWithClaimingPopup = ({ mintingPause, ...props }: Props) =>
  mintingPause ? <MintingWasOffWithClaimingPopupInner mintingPause={mintingPause} {...props} /> : null;

/**
 * `Required` removes the optional mark from `mintingPause`, which the wrapper has already checked,
 * so no further test is needed here.
 */
function MintingWasOffWithClaimingPopupInner({ mintingPause, onPressCTA, close }: Required<Props>) {
  const { formatMessage } = useIntl();
  const dismiss = usePausePopupEvents(mintingPause, close);
  const { isOneDay, values } = getPauseDates(mintingPause);

  // The popup is told to close first, so whatever `onPressCTA` opens doesn't start while this
  // popup still expects to stay. It calls `close` directly and not `dismiss`.
  const claim = () => {
    close();
    analytics.trackEvent(dashboardEvent.CLAIM_TOKENS_CLICKED, { source: 'not_minting_popup' });
    onPressCTA();
  };

  return (
    <PopupCard onClose={dismiss}>
      <BackgroundImage />
      <FastImage source={picture} aria-hidden style={styles.picture} />
      <View style={styles.content}>
        <TextStyles.TitleM role="heading" style={styles.header}>
          {formatMessage(messages.header)}
        </TextStyles.TitleM>
        <TextStyles.BodyM style={styles.message}>
          {formatMessage(isOneDay ? messages.messageOneDay : messages.messagePeriod, values)}
        </TextStyles.BodyM>
        <Button onPress={claim}>{formatMessage(messages.claim)}</Button>
      </View>
    </PopupCard>
  );
}

/**
 * The negative margin pulls the content up over the lowest 64 units of the picture, and the
 * content is drawn on top because it comes later. The ratio makes the picture slightly taller than
 * wide: 360 across gives about 371 in height.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 0.97, marginBottom: -rem(64) },
  content: { padding: rem(16), paddingTop: 0 },
  header: { textAlign: 'center' },
  message: { marginTop: rem(8), marginBottom: rem(24), textAlign: 'center', color: Colors.white80 },
});
