/*
 * Lays two versions of the header over each other: a profile button with an optional minting pill,
 * and a collapsed one with the balance and the money actions. The scroll position arrives as a
 * shared value, from which one derived flag tells both the pill and the switching view which
 * version is on. Scrolling thus moves the header without rendering this component again. The
 * balance is read further down, in BalanceChip, so that its changes don't redraw the whole header
 * either.
 */
import { memo, type ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useDerivedValue, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SwitchingView } from 'platform/switchingView';
import { useIsAfterStart } from 'src/shared/afterStart';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { dashboardMintingPill } from 'src/shared/store/config/sharedFlags';
import { homeScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { ProfileButton } from 'src/shared/ui/UserAvatar/ProfileButton';
import { cut, type Tokens } from 'src/utils/decimal';
import { useShownBalance } from '../../hooks/useShownBalance';
import { DashboardButtons } from './DashboardButtons';
import { MintingPill } from './MintingRate/MintingPill';

/**
 * The number skeleton `::.##` shows at most two decimals: 12.5 stays 12.5, without a trailing
 * zero. The `strong` tag is filled in through the message's values.
 */
const messages = {
  balance: {
    id: 'Dashboard.components.Dashboard.DashboardHeader.balance',
    defaultMessage: 'Balance <strong>{roziv} {balance, number, ::.##}</strong>',
  },
  balanceHidden: {
    id: 'Dashboard.components.Dashboard.DashboardHeader.balanceHidden',
    defaultMessage: 'Balance <strong>{roziv} ✱ ✱ ✱ ✱ ✱ ✱</strong>',
  },
  balanceUndefined: {
    id: 'Dashboard.components.Dashboard.DashboardHeader.balanceUndefined',
    defaultMessage: 'Balance <strong>{roziv} --</strong>',
  },
};

/**
 * Height of the top row alone. The safe area's inset is not included and has to be added, as the
 * header does for its `minHeight`.
 */
export const HEADER_HEIGHT = rem(72);

interface Props {
  /** How far the content has scrolled, in heights of the balance card. */
  scrollPercent: SharedValue<number>;
}

/** Lies over the top of the content. Once the balance has scrolled away, it shows here, with its actions. */
export const DashboardHeader = memo(function DashboardHeader({ scrollPercent }: Props) {
  const { top } = useSafeAreaInsets();
  const hasPill = useFeatureFlag(dashboardMintingPill);
  // Flips when half of the balance card has been scrolled past: 0.49 is still expanded, 0.5 is
  // collapsed.
  const isCollapsed = useDerivedValue(() => scrollPercent.get() >= 0.5);
  // Until this turns true the collapsed version isn't mounted at all, and scrolling can't bring it
  // up.
  const isAfterStart = useIsAfterStart();
  return (
    <View
      style={[styles.header, { minHeight: top + HEADER_HEIGHT }]}
      testID={homeScreen.homeScreenDashboardHeader}
    >
      <View style={[styles.expanded, { top }]}>
        <TopRow>{hasPill && <MintingPill isCovered={isCollapsed} />}</TopRow>
      </View>
      {/* The small balance is drawn ahead, out of sight: that takes longer than a frame. */}
      {isAfterStart && (
        <SwitchingView
          isOn={isCollapsed}
          off={{ opacity: 0 }}
          onTime={400}
          offTime={200}
          isGoneWhenOff
          style={[styles.collapsed, { paddingTop: top }]}
          testID={homeScreen.content}
        >
          <TopRow>
            <BalanceChip />
          </TopRow>
          <DashboardButtons forHeader />
        </SwitchingView>
      )}
    </View>
  );
});

/**
 * Used by both versions, so that the profile button stays in the same place while one gives way to
 * the other.
 */
const TopRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <ProfileButton event={dashboardEvent.PROFILE_CLICKED} isGradientBackground />
    {children}
  </View>
);

/**
 * Made once, outside the components, so that it is the same function on every render.
 */
const strong = chunk(TextStyles.CalloutM);

/**
 * Takes the frequent updates and passes on only a cut string. Strings compare by value, so the
 * memoised Chip skips a render while the first two decimals stay the same. An unknown total stays
 * undefined, whereas zero is passed on as a balance.
 */
function BalanceChip() {
  const { total, isHidden } = useShownBalance();
  return <Chip balance={total === undefined ? undefined : cut(total, 2).toString()} isHidden={isHidden} />;
}

/** The total grows every second, its first two decimals seldom. */
const Chip = memo(function Chip({ balance, isHidden }: { balance?: Tokens; isHidden: boolean }) {
  // Unknown outranks hidden here: with no balance the chip shows the dashes, whatever `isHidden`
  // says.
  const shown = isHidden ? messages.balanceHidden : messages.balance;
  return (
    <View style={styles.chip}>
      <TextStyles.Footnote
        numberOfLines={1}
        maxFontSizeMultiplier={1.3}
        style={styles.balance}
        testID={homeScreen.nonTapableBalance}
      >
        <FormattedMessage
          {...(balance === undefined ? messages.balanceUndefined : shown)}
          values={{ balance, strong }}
        />
      </TextStyles.Footnote>
    </View>
  );
});

/**
 * `box-none` lets touches pass between the children to the content below, which the header
 * overlaps. `expanded` is absolute and adds no height; `collapsed` is in the flow, so with its
 * second row it makes the header taller than `minHeight`.
 */
const styles = StyleSheet.create({
  /** The header ends with what it holds: a browser asks the scripts' thread about scrolls that begin below it. */
  header: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'box-none' },
  expanded: { position: 'absolute', width: '100%', pointerEvents: 'box-none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: rem(16),
    height: HEADER_HEIGHT,
    paddingHorizontal: rem(16),
  },
  collapsed: {
    borderBottomWidth: rem(1),
    borderColor: Colors.white10,
    backgroundColor: Colors.darkPurple,
  },
  chip: {
    flexShrink: 1,
    justifyContent: 'center',
    height: rem(40),
    paddingHorizontal: rem(14),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
  },
  balance: { color: Colors.white80 },
});
