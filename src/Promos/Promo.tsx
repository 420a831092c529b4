import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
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
import gift from 'assets/images/gift.webp';
import pattern from 'assets/images/pattern.webp';
import { useFrameSize } from 'platform/frame';
import { triggerHaptic } from 'platform/haptics';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppDispatch } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { promosActions } from './store/promosSlice';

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

/** In percent. */
const DISCOUNT = 50;
const TRANSACTIONS = 3;

/** Hands over the gift that the home screen's banner has announced. */
export function Promo() {
  const intl = useIntl();
  const insets = useSafeAreaInsets();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { giftStyle, textStyle, darkStyle, footerStyle } = useOpening();

  const redeem = () => {
    void openUrl('/grow/duration');
    dispatch(promosActions.setIsPromoAvailable(false));
    navigation.goBack();
    toast.show(ToastFabric.success(intl.formatMessage(messages.toast)));
  };

  return (
    <LinearGradient colors={['#2B1446', '#0A051C']} style={styles.screen}>
      <View style={[styles.pattern, styles.top]}>
        <FastImage source={pattern} style={styles.fill} />
      </View>
      <View style={[styles.pattern, styles.bottom]}>
        <FastImage source={pattern} style={styles.fill} />
      </View>
      <Animated.View style={[styles.glow, darkStyle]}>
        <Glow />
      </Animated.View>
      <Animated.View style={[styles.band, darkStyle]}>
        <LinearGradient colors={[Colors.darkPurple, 'transparent']} style={styles.fill} />
      </Animated.View>

      <Animated.View style={[styles.gift, giftStyle]}>
        <FastImage source={gift} style={styles.giftPicture} />
      </Animated.View>
      <Animated.View style={[styles.texts, { top: insets.top + rem(24) }, textStyle]}>
        <TextStyles.FootnoteCaps>
          <FormattedMessage {...messages.title} />
        </TextStyles.FootnoteCaps>
        <TextStyles.MainHeadline>
          <FormattedMessage {...messages.discount} values={{ value: DISCOUNT }} />
        </TextStyles.MainHeadline>
        <TextStyles.CalloutL>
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

/** The gift comes closer, its surroundings give way to the text, and last comes the button. */
function useOpening() {
  const { width } = useFrameSize();
  const arrival = useSharedValue(0);
  const unveiling = useSharedValue(0);
  const footer = useSharedValue(0);
  useEffect(() => {
    arrival.set(withTiming(1, { duration: 500 }));
    unveiling.set(withTiming(1, { duration: 250 }));
    footer.set(withDelay(1000, withTiming(1, { duration: 500 })));
    triggerHaptic('notificationSuccess');
  }, [arrival, footer, unveiling]);

  return {
    giftStyle: useAnimatedStyle(() => ({
      top: interpolate(arrival.get(), [0, 1], [rem(80), rem(180)]),
      width: width * interpolate(arrival.get(), [0, 1], [0.5, 0.9]),
    })),
    textStyle: useAnimatedStyle(() => ({ opacity: unveiling.get() })),
    darkStyle: useAnimatedStyle(() => ({ opacity: 1 - unveiling.get() })),
    footerStyle: useAnimatedStyle(() => ({ transform: [{ translateY: rem(200) * (1 - footer.get()) }] })),
  };
}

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

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  pattern: { position: 'absolute', alignSelf: 'center', width: '150%', aspectRatio: 690 / 640 },
  // Its rays come from behind the gift, the lower ones from behind the button.
  top: { top: rem(130) },
  bottom: { bottom: rem(-200), transform: [{ rotate: '180deg' }] },
  glow: { position: 'absolute', top: rem(20), alignSelf: 'center', width: '90%', aspectRatio: 1 },
  band: { position: 'absolute', top: 0, width: '100%', height: rem(180) },
  gift: { position: 'absolute', alignSelf: 'center', aspectRatio: 1 },
  // The picture has wide margins for its light.
  giftPicture: { position: 'absolute', left: '-30%', width: '160%', height: '160%' },
  texts: { position: 'absolute', width: '100%', alignItems: 'center', paddingHorizontal: rem(16) },
  footer: { position: 'absolute', bottom: 0, width: '100%', paddingHorizontal: rem(16), gap: rem(12) },
  footnote: { textAlign: 'center', color: Colors.white60 },
});
