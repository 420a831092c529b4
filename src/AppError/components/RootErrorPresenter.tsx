import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useNetworkStatus } from 'src/shared/hooks/useNetworkStatus';
import { NoInternet } from './NoInternet';

export enum AppErrorType {
  NONE = 0,
  NO_INTERNET_CONNECTION = 1,
}

const SLIDING_TIME = 1000;

/** Shows the errors that concern the whole app and not one screen. */
export function RootErrorPresenter() {
  const { top } = useSafeAreaInsets();
  const isOffline = useIsOffline();
  const [error, setError] = useState(AppErrorType.NONE);
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(isOffline ? 1 : 0, { duration: SLIDING_TIME }));
    if (isOffline) return setError(AppErrorType.NO_INTERNET_CONNECTION);
    const timer = setTimeout(setError, SLIDING_TIME, AppErrorType.NONE);
    return () => clearTimeout(timer);
  }, [isOffline, progress]);

  const motion = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: -200 * (1 - progress.get()) }],
  }));

  if (error === AppErrorType.NONE) return null;
  return (
    <Animated.View pointerEvents="none" style={[styles.banner, { top: top + rem(16) }, motion]}>
      <NoInternet />
    </Animated.View>
  );
}

/** A report that knows only half keeps what was known before. */
function useIsOffline(): boolean {
  const { isConnected, isInternetReachable } = useNetworkStatus();
  const [isOffline, setOffline] = useState(false);
  const isLost = isConnected === false || isInternetReachable === false;
  if ((isLost || (isConnected && isInternetReachable)) && isLost !== isOffline) setOffline(isLost);
  return isOffline;
}

const styles = StyleSheet.create({ banner: { position: 'absolute', alignSelf: 'center' } });
