/*
 * Draws the card that advertises the assistant and opens it. The card and its button share one
 * handler, so both track the same event and lead to the same screen. Whether they react depends on
 * the section passed in. Internal builds have a second way in, a long press that opens the
 * introduction. Behind the texts lie a gradient and a picture chosen by the reading direction.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import picture from 'assets/images/rozivAi/roziv_ai_image.webp';
import pictureRtl from 'assets/images/rozivAi/roziv_ai_image_rtl.webp';
import { byDirection } from 'libs/design-kit/mirrored';
import { buildSettings } from 'platform/buildSettings';
import { LinearGradient } from 'platform/gradient';
import type { PlaySectionType } from 'src/PlayHub/config';
import { analytics } from 'src/shared/analytics/analytics';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  ButtonSize,
  Colors,
  TextStyles,
  rem,
} from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { SparklesIcon } from 'src/shared/ui/SparklesIcon';
import { RozivAiEvent } from '../events';

/**
 * The {br} in the description is passed on to FlowingMessage, whereas the other texts go through a
 * plain FormattedMessage.
 */
const messages = {
  chipText: { id: 'RozivAi.Card.RozivAiPromoCard.chipText', defaultMessage: 'Beta' },
  title: { id: 'RozivAi.Card.RozivAiPromoCard.title', defaultMessage: 'Roziv AI Chat' },
  description: {
    id: 'RozivAi.Card.RozivAiPromoCard.description',
    defaultMessage: 'Imagine having the answer to{br}any question, now you can!',
  },
  cta: { id: 'RozivAi.Card.RozivAiPromoCard.cta', defaultMessage: 'Get started' },
};

/** Leads to the assistant from the play hub. @shared */
export function RozivAiPromoCard({ playHubSection }: { playHubSection?: PlaySectionType }) {
  const { navigate } = useAppNavigation();

  // The event is tracked before navigating, and only when the press leads somewhere.
  const open = () => {
    // Only the presence of a section counts; its value is not passed on. A card rendered without
    // one looks the same but ignores presses.
    if (!playHubSection) return;
    analytics.trackEvent(RozivAiEvent.FEATURED_CARD_CLICKED);
    navigate('RozivAiNavigator', { screen: 'RozivAiRoot' });
  };
  // Opens the introduction directly, whatever the section, and tracks nothing.
  const openIntroduction = () => navigate('RozivAiNavigator', { screen: 'Onboarding' });

  // Later siblings are drawn over earlier ones, so the order matters: the gradient fills the card,
  // the picture lies on it and the content comes last. The picture is decoration and hidden from
  // screen readers.
  return (
    <PressableScale
      weight="light"
      delayAnimation
      onPress={open}
      onLongPress={buildSettings.isInternal ? openIntroduction : undefined}
      style={styles.card}
    >
      <LinearGradient
        colors={['rgba(255, 255, 255, 0.2)', 'rgba(255, 255, 255, 0)']}
        start={{ x: 1, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <View aria-hidden style={styles.picture}>
        <FastImage source={byDirection(picture, pictureRtl)} resizeMode="contain" style={styles.whole} />
      </View>
      <View style={styles.content}>
        <View style={styles.chip}>
          <SparklesIcon />
          <TextStyles.CalloutS style={styles.dark}>
            <FormattedMessage {...messages.chipText} />
          </TextStyles.CalloutS>
        </View>
        <TextStyles.TitleS>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleS>
        <TextStyles.BodyS maxFontSizeMultiplier={1.2} style={styles.faint}>
          <FlowingMessage {...messages.description} />
        </TextStyles.BodyS>
        <Button
          color={ButtonColor.WHITE}
          size={ButtonSize.SMALL}
          borderRadius={ButtonBorderRadius.ROUNDED_16}
          onPress={open}
          style={styles.button}
        >
          <FormattedMessage {...messages.cta} />
        </Button>
      </View>
    </PressableScale>
  );
}

/**
 * The picture and the content's padding use end instead of right, so the layout turns with the
 * reading direction, as the picture's source does. The picture is 220 wide and shifted out by 52,
 * which leaves 168 inside the card; overflow cuts off the rest. The content keeps 110 free on that
 * side, so long texts can still run over the picture's inner 58. With pointerEvents off, touches
 * on the picture reach the card.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
  },
  picture: { position: 'absolute', top: 0, bottom: 0, end: -rem(52), width: rem(220), pointerEvents: 'none' },
  whole: { width: '100%', height: '100%' },
  content: { alignItems: 'flex-start', gap: rem(6), padding: rem(16), paddingEnd: rem(110) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(4),
    paddingHorizontal: rem(10),
    borderRadius: rem(12),
    backgroundColor: Colors.yellow,
  },
  dark: { color: Colors.darkPurple },
  faint: { color: Colors.white80 },
  button: { marginTop: rem(10) },
});
