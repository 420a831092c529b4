import BottomSheet, {
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { clamp, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { Colors, rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { Backdrop } from 'src/shared/ui/BottomSheet/Backdrop';
import { BottomSheetContent } from './BottomSheetContent';

export const HANDLE_HEIGHT = rem(24);

/** Tells why the rate rises. It never closes: it is a teaser, or as high as its content. */
export function ExplainerSheet({ collapsedHeight }: { collapsedHeight: number }) {
  const sheet = useRef<BottomSheet>(null);
  const [isUp, setUp] = useState(false);
  useBackPress(useIsFocused() && isUp, () => sheet.current?.collapse());

  const onChange = (index: number) => {
    setUp(index === 1);
    if (index === 1) analytics.trackEvent(dashboardEvent.MINTING_READMORE_CLICKED);
  };

  return (
    <BottomSheet
      ref={sheet}
      accessible={false}
      snapPoints={useMemo(() => [collapsedHeight], [collapsedHeight])}
      topInset={useSafeAreaInsets().top}
      animateOnMount={false}
      enablePanDownToClose={false}
      handleComponent={AnimatedBottomSheetHandle}
      backgroundComponent={BottomSheetBackground}
      backdropComponent={CollapsingBackdrop}
      onChange={onChange}
    >
      <BottomSheetContent bottomSheetSnapPoint={collapsedHeight} onPress={() => sheet.current?.expand()} />
    </BottomSheet>
  );
}

const useAppearing = (index: SharedValue<number>) =>
  useAnimatedStyle(() => ({ opacity: clamp(index.get(), 0, 1) }));

const CollapsingBackdrop = (props: BottomSheetBackdropProps) => (
  <Backdrop {...props} pressBehavior="collapse" />
);

const AnimatedBottomSheetHandle = ({ animatedIndex }: BottomSheetHandleProps) => (
  <Animated.View style={[styles.handle, useAppearing(animatedIndex)]} />
);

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
