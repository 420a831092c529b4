/*
 * Lays a list of card components out in one sideways row and pages through them under a title bar.
 * The frame width gives the card width, and card width plus gap gives the interval that both the
 * paging hook and the row style receive. A single position value from the hook moves the row and
 * feeds the pager below, so the two stay in step.
 */
import type { ComponentType } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { usePagedRow, usePaging } from 'platform/paging/usePaging';
import { Colors, rem } from 'src/shared/design';
import { BackBar } from '../BackBar';
import { Pager } from './Pager';

interface Props {
  title: MessageDescriptor;
  slides: readonly ComponentType[];
  /** No slide can be flung past. */
  oneAtATime?: boolean;
  testID?: string;
}

const GAP = rem(12);
const SIDE = rem(32);

/** Cards that are swiped sideways. The next one shows at the edge. */
export function SlidesScreen({ title, slides, oneAtATime, testID }: Props) {
  const { formatMessage } = useIntl();
  const insets = useSafeAreaInsets();
  // Both side margins come off, and the row starts at SIDE. With a frame of 390 and rem(n) equal
  // to n, width is 326 and interval 338: the first card ends at 358 and the next starts at 370,
  // which leaves 20 of it in view.
  const width = useFrameSize().width - 2 * SIDE;
  const interval = width + GAP;
  const { position, gesture, adjustable } = usePaging({ count: slides.length, interval, oneAtATime });
  const moved = usePagedRow(position, interval);

  return (
    <>
      <BackBar title={title} />
      <GestureDetector gesture={gesture}>
        <View style={styles.window} testID={testID}>
          <Animated.View style={[styles.row, moved]}>
            {slides.map((Slide, index) => (
              <LinearGradient key={index} colors={CARD} style={[styles.card, { width }]}>
                <Slide />
              </LinearGradient>
            ))}
          </Animated.View>
        </View>
      </GestureDetector>
      <Pager
        {...adjustable}
        aria-label={formatMessage(title)}
        total={slides.length}
        currentAnimatedValue={position}
        style={[styles.pager, { marginBottom: insets.bottom }]}
      />
    </>
  );
}

/**
 * Read only when the component renders, after the module has run, so it may stand below it.
 */
const CARD = ['rgba(122, 44, 255, 0.2)', 'rgba(255, 13, 117, 0.1)'] as const;

const styles = StyleSheet.create({
  window: { flex: 1, marginTop: rem(16), overflow: 'hidden' },
  row: { position: 'absolute', top: 0, bottom: 0, start: SIDE, flexDirection: 'row', gap: GAP },
  card: {
    padding: rem(24),
    borderWidth: 1,
    borderRadius: rem(24),
    borderColor: Colors.white10,
    overflow: 'hidden',
  },
  pager: { paddingHorizontal: SIDE, paddingVertical: rem(28) },
});
