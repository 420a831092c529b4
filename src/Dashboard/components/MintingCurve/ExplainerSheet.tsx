/*
 * Shows a bottom sheet with a single snap point at the collapsed height, which expands when its
 * content is pressed. The sheet's shared `animatedIndex` drives the opacity of the handle and the
 * background, so both fade in together as it rises. The ref is the way back from the content to
 * the sheet.
 */
import type {
  BottomSheetBackdropProps,
  BottomSheetBackgroundProps,
  BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import { useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { clamp, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { Colors, rem } from 'src/shared/design';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { Backdrop } from 'src/shared/ui/BottomSheet/Backdrop';
import { RestingSheet, type RestingSheetHandle } from 'src/shared/ui/BottomSheet/RestingSheet';
import { BottomSheetContent } from './BottomSheetContent';

/**
 * Must match `styles.handle`: a bar of 4 plus vertical margins of 10 above and below makes 24.
 */
export const HANDLE_HEIGHT = rem(24);

/** Tells why the rate rises. It never closes: it is a teaser, or as high as its content. */
export function ExplainerSheet({ collapsedHeight }: { collapsedHeight: number }) {
  const sheet = useRef<RestingSheetHandle>(null);

  // The snap points are memoised so that the array keeps its identity until the height changes.
  // `onChange` tracks the rise and records nothing on the way down.
  return (
    <RestingSheet
      ref={sheet}
      snapPoints={useMemo(() => [collapsedHeight], [collapsedHeight])}
      enablePanDownToClose={false}
      handleComponent={AnimatedBottomSheetHandle}
      backgroundComponent={BottomSheetBackground}
      backdropComponent={CollapsingBackdrop}
      onChange={(isUp) => isUp && analytics.trackEvent(dashboardEvent.MINTING_READMORE_CLICKED)}
    >
      <BottomSheetContent bottomSheetSnapPoint={collapsedHeight} onPress={() => sheet.current?.expand()} />
    </RestingSheet>
  );
}

/**
 * An index of 0 gives opacity 0, 0.4 gives 0.4, and values outside 0 to 1 are held at the ends.
 */
const useAppearing = (index: SharedValue<number>) =>
  useAnimatedStyle(() => ({ opacity: clamp(index.get(), 0, 1) }));

/**
 * A press outside lowers the sheet to its teaser instead of closing it.
 */
const CollapsingBackdrop = (props: BottomSheetBackdropProps) => (
  <Backdrop {...props} pressBehavior="collapse" />
);

const AnimatedBottomSheetHandle = ({ animatedIndex }: BottomSheetHandleProps) => (
  <Animated.View style={[styles.handle, useAppearing(animatedIndex)]} />
);

/**
 * `styles.background` comes after the `style` from the sheet, so it wins where both set a
 * property.
 */
const BottomSheetBackground = ({ animatedIndex, style }: BottomSheetBackgroundProps) => (
  <Animated.View style={[style, styles.background, useAppearing(animatedIndex)]}>
    <BackgroundImage resizeMode="stretch" />
  </Animated.View>
);

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    width: rem(40),
    height: rem(4),
    marginVertical: rem(10),
    borderRadius: rem(4),
    backgroundColor: Colors.white30,
  },
  background: {
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
    boxShadow: '0 -2px 20px rgba(0, 0, 0, 0.5)',
    pointerEvents: 'none',
  },
});
