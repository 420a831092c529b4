/*
 * Shows the floating picture and the name below it, and hides both while a wallet is prepared.
 * While the logo is visible, each layout pass stores its height in state. When
 * `isSocialSignInPreparing` turns true, that height is pinned and the opacity goes to zero, so the
 * logo fades without moving.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { useFrameSize } from 'platform/frame';
import { withDevMenu } from 'src/DevMenu/withDevMenu';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import logo from '../../assets/logo.webp';
import { RozivLogo } from '../LoginProcessing/RozivLogo';

/** Fills what the buttons leave of the first screen. Fades where it stands once a wallet is prepared. */
export function Logo({ isSocialSignInPreparing }: { isSocialSignInPreparing: boolean }) {
  const { width } = useFrameSize();
  // The buttons go at once, and their room with them.
  const [height, setHeight] = useState<number>();
  // Say the logo was measured at 400 and the area grows to 700 as the buttons go. The fixed height
  // keeps it 400 high at the top, so its centred content stays put. Layouts during the fade are
  // ignored, or they would overwrite the 400.
  return (
    <View style={styles.area}>
      {withDevMenu(
        <Animated.View
          aria-hidden={isSocialSignInPreparing}
          onLayout={({ nativeEvent }) => isSocialSignInPreparing || setHeight(nativeEvent.layout.height)}
          style={[styles.logo, fading, { width }, isSocialSignInPreparing && { ...styles.fading, height }]}
        >
          <Animated.View style={[styles.stage, floating]}>
            <FastImage source={logo} resizeMode="contain" style={styles.picture} />
          </Animated.View>
          <RozivLogo />
        </Animated.View>,
      )}
    </View>
  );
}

/**
 * Only the opacity is eased; the pinned height applies at once.
 */
const fading = { transitionProperty: 'opacity', transitionDuration: 350 } as const;

/**
 * Alternating runs the way back in reverse, so one rise and fall takes 6 seconds and never jumps.
 */
const floating: CSSStyle<ViewStyle> = {
  animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: rem(-10) }] } },
  animationDuration: 3000,
  animationTimingFunction: 'ease-in-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({
  area: { flex: 1, flexDirection: 'row' },
  logo: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: rem(32) },
  stage: { flex: 1, width: '100%', maxHeight: rem(375) },
  fading: { flexGrow: 0, opacity: 0 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
