import { memo, type ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { touchReach } from 'libs/design-kit/touchReach';
import { movedOften, outOfReach } from 'platform/motion';
import { useIsAfterStart } from 'src/shared/afterStart';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useSharedSwitch } from 'src/shared/hooks/useSharedSwitch';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { dashboardMintingPill } from 'src/shared/store/config/sharedFlags';
import { homeScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { UserAvatar } from 'src/shared/ui/UserAvatar/UserAvatar';
import { cut } from 'src/utils/decimal';
import { useShownBalance } from '../../hooks/useShownBalance';
import { DashboardButtons } from './DashboardButtons';
import { MintingPill } from './MintingRate/MintingPill';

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
  profile: { id: 'Dashboard.components.Dashboard.DashboardHeader.profile', defaultMessage: 'Profile' },
};

export const HEADER_HEIGHT = rem(72);

const [FADE_IN_TIME, FADE_OUT_TIME] = [400, 200];

interface Props {
  /** How far the content has scrolled, in heights of the balance card. */
  scrollPercent: SharedValue<number>;
}

/** Lies over the top of the content. Once the balance has scrolled away, it shows here, with its actions. */
export const DashboardHeader = memo(function DashboardHeader({ scrollPercent }: Props) {
  const { top } = useSafeAreaInsets();
  const hasPill = useFeatureFlag(dashboardMintingPill);
  const isDue = useDerivedValue(() => scrollPercent.get() >= 0.5);
  const opacity = useDerivedValue<number>(() =>
    isDue.get() ? withTiming(1, { duration: FADE_IN_TIME }) : withTiming(0, { duration: FADE_OUT_TIME }),
  );
  const isCovered = useDerivedValue(() => opacity.get() === 1);
  return (
    <View style={[styles.header, { paddingTop: top }]} testID={homeScreen.homeScreenDashboardHeader}>
      <TopRow>{hasPill && <MintingPill isCovered={isCovered} />}</TopRow>
      <CollapsedHeader opacity={opacity} top={top} />
    </View>
  );
});

/** It waits out of sight, made ready after the start: drawing it takes longer than a frame. */
function CollapsedHeader({ opacity, top }: { opacity: Readonly<SharedValue<number>>; top: number }) {
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const isShown = useSharedSwitch(useDerivedValue(() => opacity.get() > 0));

  const isAfterStart = useIsAfterStart();
  if (!isAfterStart && !isShown) return null;

  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[styles.collapsed, { paddingTop: top }, movedOften, fading, !isShown && outOfReach]}
      testID={homeScreen.content}
    >
      {collapsedContent}
    </Animated.View>
  );
}

const collapsedContent = (
  <>
    <TopRow>
      <BalanceChip />
    </TopRow>
    <DashboardButtons forHeader />
  </>
);

function TopRow({ children }: { children: ReactNode }) {
  const { formatMessage } = useIntl();
  const { navigate } = useAppNavigation();
  const account = useAccount();

  const openProfile = () => {
    analytics.trackEvent(dashboardEvent.PROFILE_CLICKED);
    navigate('Profile');
  };

  return (
    <View style={styles.row}>
      {account && (
        <View style={styles.avatar}>
          <TouchableOpacity
            role="button"
            aria-label={formatMessage(messages.profile)}
            onPress={openProfile}
            style={styles.reach}
          >
            <UserAvatar
              user={account}
              size={rem(40)}
              radius={rem(16)}
              borderWidth={rem(2)}
              borderColor={Colors.white30}
              isGradientBackground
            />
          </TouchableOpacity>
        </View>
      )}
      {children}
    </View>
  );
}

const strong = chunk(TextStyles.CalloutM);

function BalanceChip() {
  const { total, isHidden } = useShownBalance();
  return <Chip balance={total === undefined ? undefined : cut(total, 2).toString()} isHidden={isHidden} />;
}

/** The total grows every second, its first two decimals seldom. */
const Chip = memo(function Chip({ balance, isHidden }: { balance?: string; isHidden: boolean }) {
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

const styles = StyleSheet.create({
  header: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: HEADER_HEIGHT,
    paddingHorizontal: rem(16),
  },
  avatar: { marginEnd: 'auto', paddingEnd: rem(16) },
  reach: touchReach(rem(4)),
  collapsed: {
    position: 'absolute',
    top: 0,
    width: '100%',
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
