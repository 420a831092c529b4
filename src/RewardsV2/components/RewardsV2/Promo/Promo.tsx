/*
 * Lays a promo panel over the top of the screen and moves the lists below it as it folds. One
 * shared value, `openness`, drives the panel, its face, the lists and an invisible area that
 * closes the promo, so they move together. Dragging the panel or that area changes the value
 * through the same handlers; a button on the face closes the promo and opens a tab. When the promo
 * is gone, its panel and closing area are removed and the lists stay mounted.
 */
import { memo, type ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clipped } from 'platform/clipping';
import { DragArea, FoldingView } from 'platform/folding';
import { useFrameSize } from 'platform/frame';
import glow from '../../../assets/glow.webp';
import { promoEvent } from '../../../events';
import { RewardsV2Tab } from '../../../store/tabs';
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

/**
 * Where the lists' container begins, the header is already above it, so its height is not part of
 * the way they move.
 */
const PROMO_WITHOUT_HEADER_HEIGHT = PROMO_HEIGHT - HEADER_HEIGHT;
/** The lists begin right below the open promo: their two bars are hidden then. */
const LISTS_WAY = PROMO_WITHOUT_HEADER_HEIGHT - TAB_BAR_HEIGHT - PILLS_HEIGHT;

/** Covers the top of the screen on the user's first visit, and pushes down what it holds. */
export function Promo({ children }: { children: ReactNode }) {
  // If `hasPromo` changed while the screen is shown, the children would move to another place in
  // the tree, and React would mount them afresh and lose their state.
  return usePromoAnimationContext().hasPromo ? <OpenPromo>{children}</OpenPromo> : children;
}

function OpenPromo({ children }: { children: ReactNode }) {
  const intl = useIntl();
  const { openness, isGone, drag, release, close, closeAndOpen } = usePromo();
  // The face fades three times as fast as the panel folds: openness 1 gives 1, 0.9 gives 0.7, and
  // 2/3 gives 0. Below that the result would be negative, so it is held at 0.
  const faceOpenness = useDerivedValue(() => Math.max(0, 3 * openness.get() - 2));
  // The height left under the open promo: a frame of 800 with a promo of 500 and a top inset of 40
  // leaves 260. It is both the closing area's height and the distance it slides down to leave the
  // view when folded.
  const restHeight = useFrameSize().height - PROMO_HEIGHT - useSafeAreaInsets().top;

  return (
    <>
      {!isGone && (
        <FoldingView
          openness={openness}
          folded={{ opacity: 0, translateY: -PROMO_HEIGHT }}
          style={styles.panel}
          testID="offersPromo"
        >
          <DragArea onMove={drag} onEnd={release} style={styles.face}>
            {/* The promo's face is gone before it reaches the screen's title. */}
            <FoldingView openness={faceOpenness} folded={{ opacity: 0 }} style={styles.fill}>
              <Face onChoose={closeAndOpen} />
            </FoldingView>
          </DragArea>
        </FoldingView>
      )}
      <View style={[styles.fill, clipped]}>
        {/* Moved, not made smaller: pages that change their size are drawn again at every frame. */}
        <FoldingView openness={openness} open={{ translateY: LISTS_WAY }} style={styles.fill}>
          {children}
        </FoldingView>
        {!isGone && (
          <FoldingView openness={openness} folded={{ translateY: restHeight }} style={styles.rest}>
            <DragArea onMove={drag} onEnd={release}>
              <Pressable
                role="button"
                aria-label={intl.formatMessage(messages.close)}
                onPress={close}
                style={{ height: restHeight }}
              />
            </DragArea>
          </FoldingView>
        )}
      </View>
    </>
  );
}

/**
 * `memo` spares the face a new render while the promo moves, as long as `onChoose` keeps its
 * identity between renders. The glow comes first so that it lies behind the texts and buttons.
 */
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

/**
 * The picture's height follows from its width: at 375 wide it is about 383, the minimum of `glow`
 * where `rem` doesn't scale. At 320 it is about 327, which leaves some 56 free beneath it. `glow`
 * takes no touches, so presses and drags pass through it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: { position: 'absolute', top: 0, zIndex: 1, width: '100%', height: PROMO_HEIGHT },
  face: { flex: 1, padding: rem(16) },
  // On a narrow phone the picture shrinks towards its top: otherwise its trophy would sink behind the title.
  glow: { position: 'absolute', start: 0, end: 0, bottom: 0, minHeight: rem(383), pointerEvents: 'none' },
  picture: { width: '100%', aspectRatio: 0.979 },
  handle: { alignItems: 'center', gap: rem(4), marginTop: rem(24) },
  handleBar: { height: rem(2), borderRadius: rem(1), backgroundColor: Colors.white80 },
  rest: { position: 'absolute', bottom: 0, zIndex: 1, width: '100%' },
});
