import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { useFrameSize } from 'platform/frame';
import { withDevMenu } from 'src/DevMenu/withDevMenu';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Loading } from 'src/shared/ui/Loading/Loading';
import logo from '../../assets/logo.webp';
import { RozivLogo } from '../LoginProcessing/RozivLogo';

/** Fills what the buttons leave of the first screen. Gives way to the loader while a wallet is prepared. */
export function Logo({ isSocialSignInPreparing }: { isSocialSignInPreparing: boolean }) {
  const { width } = useFrameSize();
  return (
    <View style={styles.area}>
      {withDevMenu(
        <Animated.View
          aria-hidden={isSocialSignInPreparing}
          style={[styles.logo, fading, { width, opacity: isSocialSignInPreparing ? 0 : 1 }]}
        >
          <Animated.View style={[styles.stage, floating]}>
            <FastImage source={logo} resizeMode="contain" style={styles.picture} />
          </Animated.View>
          <RozivLogo />
        </Animated.View>,
      )}
      {isSocialSignInPreparing && <Loading style={styles.loader} />}
    </View>
  );
}

const fading = { transitionProperty: 'opacity', transitionDuration: 350 } as const;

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
  picture: { position: 'absolute', width: '100%', height: '100%' },
  loader: { ...StyleSheet.absoluteFill, transform: [{ translateY: rem(-95) }] },
});
