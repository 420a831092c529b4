import { useScrollToTop } from '@react-navigation/native';
import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { rem } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { toOffsets, type LayoutHandle } from './sections';

const SCROLL_REPORT_INTERVAL = 200;

interface Props<Section> {
  sections: Section[];
  renderSection: (section: Section) => ReactNode;
  setSelectedType: (key: string) => void;
  scrollRef: Ref<LayoutHandle>;
  testID?: string;
}

/** A page of sections, one below the other. It selects the one that is nearest to its top. */
export function CarouselLayout<Section extends { key: string }>({
  sections,
  renderSection,
  setSelectedType,
  scrollRef,
  testID,
}: Props<Section>) {
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  // Heights, not places: a browser doesn't tell when a section has only moved.
  const heights = useRef(new Map<string, number>());
  const scrolled = useRef(0);
  /** Where a pill has sent the page. The sections that it passes on its way there are not selected. */
  const goal = useRef<number>(undefined);

  const getOffsets = () => toOffsets(sections.map(({ key }) => heights.current.get(key) ?? 0));

  useImperativeHandle(scrollRef, () => ({
    scrollToSection(key) {
      goal.current = getOffsets()[sections.findIndex((section) => section.key === key)];
      // The page may have moved on since it was last reported, which is not to leave its way.
      scrolled.current = Infinity;
      page.current?.scrollTo({ x: 0, y: goal.current, animated: true });
    },
  }));

  const follow = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const before = scrolled.current;
    scrolled.current = contentOffset.y;
    // A mouse wheel begins no drag: it shows only in that the page leaves its way.
    if (
      goal.current !== undefined &&
      Math.abs(goal.current - contentOffset.y) <= Math.abs(goal.current - before)
    )
      return;
    goal.current = undefined;
    const distances = getOffsets().map((offset) => Math.abs(offset - contentOffset.y));
    const nearest = sections[distances.indexOf(Math.min(...distances))];
    if (nearest) setSelectedType(nearest.key);
  };
  const takeOver = () => {
    goal.current = undefined;
  };

  return (
    <ScrollView
      ref={page}
      onScroll={follow}
      // Phones leave out the place where the page has stopped, if it comes too soon after their last report.
      onScrollEndDrag={follow}
      onMomentumScrollEnd={follow}
      onScrollBeginDrag={takeOver}
      scrollEventThrottle={SCROLL_REPORT_INTERVAL}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={{ paddingBottom: useTabBarInset() }}
      testID={testID}
    >
      {sections.map((section) => (
        <View
          key={section.key}
          onLayout={({ nativeEvent }) => heights.current.set(section.key, nativeEvent.layout.height)}
          style={styles.section}
        >
          {renderSection(section)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { marginTop: rem(12) },
  section: { paddingBottom: rem(52) },
});
