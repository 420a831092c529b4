import { createContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useSharedValue, type SharedValue } from 'react-native-reanimated';
import { usePagedRow } from 'platform/paging/usePaging';
import { Colors, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import line from '../assets/bg_line.webp';

/** The page at which the nearest background stands. Whoever turns the pages animates it. */
export const BackgroundContext = createContext<SharedValue<number> | undefined>(undefined);

/** A band of light on black, which moves on with each slide. */
export function Background({ lineVisible = true, children }: { lineVisible?: boolean; children: ReactNode }) {
  const position = useSharedValue(0);
  const moved = usePagedRow(position, rem(500));
  return (
    <View style={styles.ground}>
      {lineVisible && (
        <Animated.View style={[styles.band, moved]}>
          <FastImage source={line} resizeMode="stretch" style={styles.line} />
          <FastImage source={line} resizeMode="stretch" style={[styles.line, styles.second]} />
        </Animated.View>
      )}
      <BackgroundContext value={position}>{children}</BackgroundContext>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: Colors.black, overflow: 'hidden' },
  band: { position: 'absolute', top: '-30%', start: rem(-150), flexDirection: 'row', pointerEvents: 'none' },
  // The picture is blurred already.
  line: { width: rem(3552), height: rem(820) },
  second: { marginStart: rem(-70) },
});
