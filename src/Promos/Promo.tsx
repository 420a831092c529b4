/*
 * Draws a full-screen promo as stacked, absolutely placed layers and plays an opening animation
 * once when it mounts. The measured height of the texts decides where the gift comes to rest, and
 * that position feeds both the animated style and the upper pattern, so the two move together.
 * Pressing the button clears the promo flag in the store, leaves the screen and shows a toast. The
 * home screen's banner reads the same flag, so redeeming here also closes the banner there.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg';
import gift from 'assets/images/promo/gift.webp';
import lowerPattern from 'assets/images/promo/pattern_bottom.webp';
import upperPattern from 'assets/images/promo/pattern_top.webp';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { triggerHaptic } from 'platform/haptics';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppDispatch } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { promosActions } from './store/promosSlice';

/**
 * The discount is formatted as a plain number with a literal percent sign after it, so the value
 * must be 50, not 0.5, to read "50%".
 */
const messages = {
  toast: { id: 'Promos.Promo.toast', defaultMessage: 'Your promo is redeemed!' },
  title: { id: 'Promos.Promo.title', defaultMessage: 'Gas fee promo' },
  discount: { id: 'Promos.Promo.discount', defaultMessage: '{value, number}%' },
  description: {
    id: 'Promos.Promo.description',
    defaultMessage: 'Discount for first {value, number} transactions',
  },
  cta: { id: 'Promos.Promo.cta', defaultMessage: 'Redeem gift' },
  footnote: { id: 'Promos.Promo.footnote', defaultMessage: '*it auto applies on selected features' },
};

/**
 * Both figures only fill in the texts of this screen, so changing them changes what the user reads
 * and nothing else here.
 */
const DISCOUNT_PERCENT = 50;
const TRANSACTIONS = 3;

/** Hands over the gift that the home screen's banner has announced. */
export function Promo() {
  const intl = useIntl();
  const insets = useSafeAreaInsets();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  // The height of the texts depends on the translation and the font size, so it has to be measured
  // instead of being a constant.
  const [texts, onTextsLayout] = useOnLayout();
  const textsTop = insets.top + rem(24);
  // Keeps the gift at least rem(24) below the texts, but never higher than rem(180). In rem units,
  // with an inset of 50 the texts start at 74: if they are 60 high, 74 + 60 + 24 = 158, so 180
  // wins; if they are 120 high, the gift rests at 218.
  const giftTop = Math.max(rem(180), textsTop + texts.height + rem(24));
  const { giftStyle, textStyle, darkStyle, footerStyle } = useOpening(giftTop);

  const redeem = () => {
    // The promise is deliberately dropped, so the steps below run in the same press without
    // waiting for the link to be handled.
    void openUrl('/grow/duration');
    // usePromoHiddenView watches this flag: once it is false, the home sheet slides back over the
    // banner.
    dispatch(promosActions.setIsPromoAvailable(false));
    navigation.goBack();
    toast.show(ToastFabric.success(intl.formatMessage(messages.toast)));
  };

  // Later siblings are painted over earlier ones, so the patterns, glow and band must stay before
  // the gift, and the texts after it. The upper pattern is shifted by giftTop - rem(180), which is
  // 0 at the usual resting place and 38 when the gift rests at 218, so its rays stay centred on
  // the gift's final position.
  return (
    <LinearGradient colors={['#2B1446', '#0A051C']} style={styles.screen}>
      <View style={[styles.upperPattern, { top: giftTop - rem(180) }]}>
        <FastImage source={upperPattern} style={styles.fill} />
      </View>
      <View style={styles.lowerPattern}>
        <FastImage source={lowerPattern} style={styles.fill} />
      </View>
      <Animated.View style={[styles.glow, darkStyle]}>
        <Glow />
      </Animated.View>
      <Animated.View style={[styles.band, darkStyle]}>
        <LinearGradient colors={[Colors.darkPurple, 'transparent']} style={styles.fill} />
      </Animated.View>

      <Animated.View style={[styles.gift, giftStyle]}>
        <FastImage source={gift} style={styles.fill} />
      </Animated.View>
      <Animated.View onLayout={onTextsLayout} style={[styles.texts, { top: textsTop }, textStyle]}>
        <TextStyles.FootnoteCaps style={styles.centred}>
          <FormattedMessage {...messages.title} />
        </TextStyles.FootnoteCaps>
        <TextStyles.MainHeadline>
          <FormattedMessage {...messages.discount} values={{ value: DISCOUNT_PERCENT }} />
        </TextStyles.MainHeadline>
        <TextStyles.CalloutL style={styles.centred}>
          <FormattedMessage {...messages.description} values={{ value: TRANSACTIONS }} />
        </TextStyles.CalloutL>
      </Animated.View>

      <Animated.View style={[styles.footer, { paddingBottom: insets.bottom + rem(16) }, footerStyle]}>
        <Button color={ButtonColor.WHITE} onPress={redeem}>
          <FormattedMessage {...messages.cta} />
        </Button>
        <TextStyles.Footnote style={styles.footnote}>
          <FormattedMessage {...messages.footnote} />
        </TextStyles.Footnote>
      </Animated.View>
    </LinearGradient>
  );
}

/**
 * Where the top of the gift is when the animation begins; it travels from here to giftTop.
 */
const GIFT_START = rem(80);
/**
 * How far below its resting place the footer starts. It has to exceed the footer's height for the
 * button to begin out of sight.
 */
const FOOTER_WAY = rem(200);

/** The gift comes closer, its surroundings give way to the text, and last comes the button. */
function useOpening(giftTop: number) {
  // The gift's width is computed in the animated style from the frame's width, so it follows a
  // change of frame size.
  const { width } = useFrameSize();
  // Three separate progress values, all going from 0 to 1, let the parts of the opening run at
  // their own pace while the styles below stay plain functions of progress.
  const arrival = useSharedValue(0);
  const unveiling = useSharedValue(0);
  const footer = useSharedValue(0);
  // Shared values keep their identity between renders, so this runs once per mount. giftTop is
  // left out on purpose: the style reads it directly, so a new measurement moves the gift without
  // replaying the animation or the haptic.
  useEffect(() => {
    arrival.set(withTiming(1, { duration: 500 }));
    unveiling.set(withTiming(1, { duration: 250 }));
    // The footer starts moving after the gift has landed at 500 ms, and is in place at 1000 + 500
    // = 1500 ms.
    footer.set(withDelay(1000, withTiming(1, { duration: 500 })));
    triggerHaptic('notificationSuccess');
  }, [arrival, footer, unveiling]);

  // On a frame 400 wide the gift grows from 200 to 360, and is 280 wide halfway. Its height
  // follows from the square aspect ratio in the styles. Text and dark layers share one value, so
  // their opacities add up to 1 at every moment. The footer's offset shrinks from FOOTER_WAY to 0.
  return {
    giftStyle: useAnimatedStyle(() => ({
      top: interpolate(arrival.get(), [0, 1], [GIFT_START, giftTop]),
      width: width * interpolate(arrival.get(), [0, 1], [0.5, 0.9]),
    })),
    textStyle: useAnimatedStyle(() => ({ opacity: unveiling.get() })),
    darkStyle: useAnimatedStyle(() => ({ opacity: 1 - unveiling.get() })),
    footerStyle: useAnimatedStyle(() => ({ transform: [{ translateY: FOOTER_WAY * (1 - footer.get()) }] })),
  };
}

/**
 * The ellipse fills the whole 100 by 100 view box, and the gradient reaches zero opacity at its
 * rim, so no edge shows. The fill finds the gradient by its id, so the two strings must match.
 */
const Glow = () => (
  <Svg width="100%" height="100%" viewBox="0 0 100 100">
    <Defs>
      <RadialGradient id="promoGlow">
        <Stop offset="0" stopColor={Colors.pink} stopOpacity={0.6} />
        <Stop offset="1" stopColor={Colors.pink} stopOpacity={0} />
      </RadialGradient>
    </Defs>
    <Ellipse cx={50} cy={50} rx={50} ry={50} fill="url(#promoGlow)" />
  </Svg>
);

/**
 * Hiding the overflow of the screen cuts off the footer while it is still below the edge, and any
 * pattern that reaches past the frame. The layers take their height from an aspect ratio or a
 * fixed size, as absolute children get none from the layout.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  // The pattern's rays come from behind the gift.
  upperPattern: { position: 'absolute', width: '100%', aspectRatio: 375 / 620 },
  lowerPattern: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 375 / 240 },
  glow: { position: 'absolute', top: rem(20), alignSelf: 'center', width: '90%', aspectRatio: 1 },
  band: { position: 'absolute', top: 0, width: '100%', height: rem(180) },
  gift: { position: 'absolute', alignSelf: 'center', aspectRatio: 1 },
  centred: { textAlign: 'center' },
  texts: { position: 'absolute', width: '100%', alignItems: 'center', paddingHorizontal: rem(16) },
  footer: { position: 'absolute', bottom: 0, width: '100%', paddingHorizontal: rem(16), gap: rem(12) },
  footnote: { textAlign: 'center', color: Colors.white60 },
});
