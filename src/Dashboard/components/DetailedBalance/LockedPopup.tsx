/*
 * Shows a popup about locked tokens: a picture, the unlocking Progress panel and an explanation
 * that scroll behind a fixed footer with one button. Progress reads its own figures, so the popup
 * passes it nothing. Analytics frame its life: one event when it mounts, and another when the
 * button is pressed, just before the close function from the presenter is called.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import background from 'assets/images/portfolio/locked_background.webp';
import lockedCoins from 'assets/images/portfolio/locked_coins.webp';
import { LinearGradient } from 'platform/gradient';
import { analytics } from 'src/shared/analytics/analytics';
import { detailedEvent } from 'src/shared/analytics/detailedEvents';
import { Button, ButtonColor, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { ImageBackground } from 'src/shared/ui/FastImage/ImageBackground';
import { popupShape } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { Progress } from './Progress';

const messages = {
  heading: { id: 'Dashboard.components.DetailedBalance.LockedPopup.heading', defaultMessage: 'Locked ROZIV' },
  caption: {
    id: 'Dashboard.components.DetailedBalance.LockedPopup.caption',
    defaultMessage:
      'We’ve matched your ravovozods with ROZIV to reward past movement at launch. This gift will gradually unlock over 24 months.',
  },
  action: { id: 'Dashboard.components.DetailedBalance.LockedPopup.action', defaultMessage: 'Got it' },
};

/** Explains the lock-up. @shared */
export function LockedPopup({ close }: PopupBodyProps) {
  // The frame's height bounds the card at 90%, so 800 points leave 720 at most. Without that bound
  // a tall card would outgrow the screen instead of letting the ScrollView scroll.
  const { height } = useSafeAreaFrame();
  // Tracked on mount rather than in the render body, so re-renders don't count as further views.
  useMount(() => analytics.trackEvent(detailedEvent.AVAILABLE_CARD_VIEWED));

  // Only this path reports the closing with how set to 'button'; a popup dismissed in another way
  // doesn't pass through here.
  const confirm = () => {
    analytics.trackEvent(detailedEvent.AVAILABLE_CARD_CLOSED, { how: 'button' });
    close();
  };

  // The footer lies outside the ScrollView, so the button stays in view while the content moves.
  // Its gradient goes from transparent to solid dark purple within the top 40%, which fades out
  // the text passing beneath it.
  return (
    <ImageBackground
      source={background}
      aria-hidden
      style={[popupShape, styles.card, { maxHeight: height * 0.9 }]}
    >
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <FastImage source={lockedCoins} aria-hidden style={styles.picture} />
        <TextStyles.TitleL role="heading" style={styles.heading}>
          <FormattedMessage {...messages.heading} />
        </TextStyles.TitleL>
        <Progress />
        <View style={styles.frame}>
          <TextStyles.BodyS style={styles.caption}>
            <FormattedMessage {...messages.caption} />
          </TextStyles.BodyS>
        </View>
      </ScrollView>
      <LinearGradient
        colors={['rgba(10, 5, 28, 0)', Colors.darkPurple]}
        locations={[0, 0.4]}
        style={styles.footer}
      >
        <Button type={ButtonType.SECONDARY} color={ButtonColor.WHITE} onPress={confirm}>
          <FormattedMessage {...messages.action} />
        </Button>
      </LinearGradient>
    </ImageBackground>
  );
}

/**
 * The footer is absolutely positioned and takes no room in the layout. The content's rem(92)
 * bottom padding makes up for that by letting the last frame scroll clear of the button; a taller
 * footer needs a larger padding.
 */
const styles = StyleSheet.create({
  card: { width: '95%' },
  content: { gap: rem(12), padding: rem(16), paddingBottom: rem(92) },
  picture: { alignSelf: 'center', width: rem(228), height: rem(222) },
  heading: { marginBottom: rem(4), textAlign: 'center' },
  frame: { padding: rem(16), borderRadius: rem(16), borderWidth: 1, borderColor: Colors.white10 },
  caption: { textAlign: 'center', color: Colors.white80 },
  footer: { position: 'absolute', bottom: 0, width: '100%', padding: rem(16), paddingTop: rem(28) },
});
