import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { clamp } from 'react-native-reanimated';
import { EasingView } from 'platform/motion';
import { PAGING_DIRECTION } from 'platform/paging/feel';
import { Colors } from 'src/shared/design';

const DOT = 6;
const PILL = 20;
/** What the pill takes more than a dot. */
const EXTRA = PILL - DOT;
const EASING_TIME = 300;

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
    <EasingView duration={EASING_TIME} style={[styles.window, side > 0 && styles.makingRoom]}>
      <EasingView duration={EASING_TIME} style={[styles.pill, side !== 0 && styles.aside]} />
    </EasingView>
  );
});

/** To gain or lose a transform would have the view laid out. */
const unmoved = { transform: [{ translateX: 0 }] };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingEnd: EXTRA },
  window: { ...unmoved, marginEnd: -EXTRA, borderRadius: DOT / 2, overflow: 'hidden' },
  makingRoom: { transform: [{ translateX: PAGING_DIRECTION * EXTRA }] },
  pill: { ...unmoved, width: PILL, height: DOT, borderRadius: DOT / 2, backgroundColor: Colors.white },
  aside: { opacity: 0.6, transform: [{ translateX: -PAGING_DIRECTION * EXTRA }] },
});
