/*
 * Draws the row of tab buttons at the bottom of the screen, in one of two layouts: a floating
 * pill, or a bar of full width for the second version of the navigation. TabBar itself keeps no
 * state: the selected route and the depth of its stack come in as props, and a press goes back out
 * by route name. The depth feeds useTabBarStyle, whose style is laid over the container's. The
 * layouts differ only in what they draw around the same buttons.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { movedOften } from 'platform/motion';
import { Colors, rem } from 'src/shared/design';
import {
  TAB_BAR_HEIGHT,
  TAB_BAR_MARGIN,
  getTabBarV2Dimensions,
  useNavigationVersion2,
} from 'src/shared/navigation/tabBar';
import { TabButton } from './TabButton';
import { useTabBarStyle } from './useTabBarStyle';
import { useTabLooks } from './useTabLooks';

/**
 * The width that a tab keeps before the bar's sides start to shrink; the same as a button's own
 * width in TabButton.
 */
const TIGHTEST_TAB = rem(62);

interface Props {
  /** The routes that get a button. */
  tabs: { name: string; label: string }[];
  /**
   * The name of a route, compared with each tab's name; if none matches, no button is selected.
   */
  selected: string;
  /** How many screens lie over the first one of the selected tab. */
  nestedIndex: number;
  isAnimated: boolean;
  hidesWhenPushed: boolean;
  onPress: (name: string) => void;
}

export function TabBar({ tabs, selected, nestedIndex, isAnimated, hidesWhenPushed, onPress }: Props) {
  // Looks are found by route name. A tab without one still gets a button, since spreading
  // undefined adds no props.
  const looks = useTabLooks();
  // The layouts are two component types, so a switch between them mounts the buttons anew and
  // their own state starts over.
  const Layout = useNavigationVersion2() ? FullWidthBar : FloatingPill;
  const motion = useTabBarStyle(nestedIndex, isAnimated, hidesWhenPushed);
  return (
    <Animated.View pointerEvents="box-none" style={[styles.container, motion]}>
      <Layout>
        {tabs.map(({ name, label }) => (
          <TabButton
            key={name}
            {...looks[name]}
            name={name}
            label={label}
            isSelected={name === selected}
            onPress={onPress}
          />
        ))}
      </Layout>
    </Animated.View>
  );
}

function FloatingPill({ children }: { children: ReactNode }) {
  // The inset lifts the pill above the system's own area at the bottom edge, and the margin is
  // added to that.
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <LinearGradient colors={['rgba(23, 7, 60, 0)', 'rgb(31, 6, 45)']} style={styles.fade} />
      <View role="tablist" style={[styles.pill, { marginBottom: bottom + rem(TAB_BAR_MARGIN) }]}>
        <LinearGradient colors={['#8F147A', Colors.mediumPurple]} style={styles.pillFill} />
        <View style={[styles.pillFill, styles.glow]} />
        {children}
      </View>
    </>
  );
}

function FullWidthBar({ children }: { children: ReactNode }) {
  const { top, horizontal, bottom, height } = getTabBarV2Dimensions(useSafeAreaInsets().bottom);
  // The sides give way before the labels touch.
  const room = (useFrameSize().width - Children.count(children) * TIGHTEST_TAB) / 2;
  // If rem(62) is 62, five tabs in a frame of 360 leave (360 - 310) / 2 = 25 for each side, so a
  // horizontal of 30 becomes 25. In a frame of 300 the room is -5 and the sides are 0.
  const sides = Math.max(0, Math.min(horizontal, room));
  return (
    <>
      {/* Apart from the bar, or a browser would ask the scripts' thread whether a scroll that begins here is the bar's. */}
      <View style={[styles.shadow, movedOften]} />
      <LinearGradient
        colors={['#260954', '#03000E']}
        style={[styles.bar, { paddingTop: top, paddingHorizontal: sides, paddingBottom: bottom }]}
      >
        <View role="tablist" style={[styles.row, { height }]}>
          {children}
        </View>
      </LinearGradient>
    </>
  );
}

/**
 * The fade and the shadow reach beyond the buttons and are only for show, so they let touches
 * through.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', bottom: 0, width: '100%' },
  fade: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '96%',
    height: rem(TAB_BAR_HEIGHT),
    paddingHorizontal: rem(12),
    borderRadius: rem(32),
    boxShadow: '0 2px 14px rgba(0, 0, 0, 0.3), 0 0 6px rgba(151, 59, 98, 0.5)',
  },
  pillFill: { position: 'absolute', inset: 0, borderRadius: rem(32) },
  glow: { boxShadow: 'inset 0 1px 8px #973b62' },
  bar: {
    borderTopLeftRadius: rem(16),
    borderTopRightRadius: rem(16),
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: 'rgba(255, 255, 255, 0.05)',
    overflow: 'hidden',
  },
  shadow: {
    position: 'absolute',
    inset: 0,
    borderTopLeftRadius: rem(16),
    borderTopRightRadius: rem(16),
    pointerEvents: 'none',
    boxShadow: '0 -20px 48px rgba(25, 3, 58, 0.3), 0 -8px 40px rgba(25, 3, 58, 0.3)',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
