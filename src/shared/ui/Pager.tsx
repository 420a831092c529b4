import { memo, useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { clamp, Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { FoldingView } from 'platform/folding';
import { PAGING_DIRECTION } from 'platform/paging/feel';
import { Colors } from 'src/shared/design';

const DOT = 6;
const PILL = 20;
/** What the pill takes more than a dot. */
const EXTRA = PILL - DOT;
const EASING = { duration: 300, easing: Easing.in(Easing.quad) };

const makingRoom = { translateX: PAGING_DIRECTION * EXTRA };
const pushedAside = { opacity: 0.6, translateX: -PAGING_DIRECTION * EXTRA };

interface Props {
  total: number;
  current?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A dot for each page; that of the current one is drawn out to a pill. */
export function Pager({ total, current = 0, style, testID }: Props) {
  const active = clamp(current, 0, total - 1);
  return (
    <View
      role="progressbar"
      aria-valuemin={1}
      aria-valuemax={total}
      aria-valuenow={active + 1}
      style={[styles.row, style]}
      testID={testID}
    >
      {Array.from({ length: total }, (_, page) => (
        <Dot key={page} side={Math.sign(page - active)} />
      ))}
    </View>
  );
}

/**
 * A pill behind a window of its own shape: pushed aside, it shows as a dot. So nothing is laid out while it changes.
 * `side` is -1 before the current page, 0 on it, and 1 after it.
 */
const Dot = memo(function Dot({ side }: { side: number }) {
  return (
    <FoldingView openness={useEased(side > 0 ? 1 : 0)} open={makingRoom} style={styles.window}>
      <FoldingView openness={useEased(side === 0 ? 1 : 0)} folded={pushedAside} style={styles.pill} />
    </FoldingView>
  );
});

function useEased(target: number) {
  const eased = useSharedValue(target);
  useEffect(() => eased.set(withTiming(target, EASING)), [eased, target]);
  return eased;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingEnd: EXTRA },
  window: { marginEnd: -EXTRA, borderRadius: DOT / 2, overflow: 'hidden' },
  pill: { width: PILL, height: DOT, borderRadius: DOT / 2, backgroundColor: Colors.white },
});
