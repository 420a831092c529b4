import { memo, type ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clipped } from 'platform/clipping';
import { useFrameSize } from 'platform/frame';
import { movedOften } from 'platform/motion';
import glow from 'src/RewardsV2/assets/glow.webp';
import { promoEvent } from 'src/RewardsV2/events';
import { RewardsV2Tab } from 'src/RewardsV2/store/tabs';
import { Colors, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { usePromoAnimationContext } from '../../shared/PromoAnimationContext';
import { PILLS_HEIGHT, TAB_BAR_HEIGHT } from '../../shared/Unfolding';
import { HEADER_HEIGHT } from '../Header';
import { Buttons } from './Buttons';
import { Content } from './Content';
import { PROMO_HEIGHT, usePromo } from './usePromo';

const messages = {
  close: { id: 'RewardsV2.components.RewardsV2.Promo.Promo.close', defaultMessage: 'Close' },
};

const PROMO_WITHOUT_HEADER_HEIGHT = PROMO_HEIGHT - HEADER_HEIGHT;
/** The lists begin right below the open promo: their two bars are hidden then. */
const LISTS_WAY = PROMO_WITHOUT_HEADER_HEIGHT - TAB_BAR_HEIGHT - PILLS_HEIGHT;

/** Covers the top of the screen on the user's first visit, and pushes down what it holds. */
export function Promo({ children }: { children: ReactNode }) {
  return usePromoAnimationContext().hasPromo ? <OpenPromo>{children}</OpenPromo> : children;
}

function OpenPromo({ children }: { children: ReactNode }) {
  const intl = useIntl();
  const { openness, isDismissed, drag, close, closeAndOpen } = usePromo();
  const restHeight = useFrameSize().height - PROMO_HEIGHT - useSafeAreaInsets().top;

  const panel = useAnimatedStyle(() => ({
    opacity: clamp(openness.get(), 0, 1),
    transform: [{ translateY: (openness.get() - 1) * PROMO_HEIGHT }],
  }));
  // Moved, not made smaller: pages that change their size are drawn again at every frame.
  const below = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(openness.get(), 0) * LISTS_WAY }],
  }));

  return (
    <>
      <GestureDetector gesture={drag}>
        <Animated.View
          aria-hidden={isDismissed}
          pointerEvents={isDismissed ? 'none' : 'auto'}
          style={[styles.panel, movedOften, panel]}
          testID="offersPromo"
        >
          <Face onChoose={closeAndOpen} />
        </Animated.View>
      </GestureDetector>
      <View style={[styles.fill, clipped]}>
        <Animated.View style={[styles.fill, movedOften, below]}>{children}</Animated.View>
      </View>
      {!isDismissed && (
        <Pressable
          role="button"
          aria-label={intl.formatMessage(messages.close)}
          onPress={close}
          style={[styles.rest, { height: restHeight }]}
        />
      )}
    </>
  );
}

const Face = memo(function Face({ onChoose }: { onChoose: (tab: RewardsV2Tab, event: string) => void }) {
  return (
    <>
      <View style={styles.glow}>
        <View style={styles.picture}>
          <FastImage source={glow} style={StyleSheet.absoluteFill} />
        </View>
      </View>
      <Content />
      <Buttons
        onWin={() => onChoose(RewardsV2Tab.Rewards, promoEvent.WIN_CLICKED)}
        onBuy={() => onChoose(RewardsV2Tab.RedeemableRewards, promoEvent.BUY_CLICKED)}
      />
      <View style={styles.handle}>
        <View style={[styles.handleBar, { width: rem(12) }]} />
        <View style={[styles.handleBar, { width: rem(20) }]} />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: { position: 'absolute', top: 0, zIndex: 1, width: '100%', height: PROMO_HEIGHT, padding: rem(16) },
  // On a narrow phone the picture shrinks towards its top, or its trophy would sink behind the title.
  glow: { position: 'absolute', start: 0, end: 0, bottom: 0, minHeight: rem(383), pointerEvents: 'none' },
  picture: { width: '100%', aspectRatio: 0.979 },
  handle: { alignItems: 'center', gap: rem(4), marginTop: rem(24) },
  handleBar: { height: rem(2), borderRadius: rem(1), backgroundColor: Colors.white80 },
  rest: { position: 'absolute', bottom: 0, zIndex: 1, width: '100%' },
});
