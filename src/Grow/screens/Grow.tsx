/*
 * Shows the home with the user's jars, or a maintenance notice in their place. The heading stays
 * in both cases, while the staked balance is left out during maintenance. On focus the screen
 * sends the user to the onboarding if that is still due. Users without jars get an invitation,
 * with a rewards promotion if that feature is on.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StakedBalanceWithPopup } from 'src/Rewards/components/Rewards/BalancePopup/StakedBalanceWithPopup';
import { useRewardsFeature } from 'src/Rewards/flags';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { useRewardsImprovedFlow } from 'src/shared/store/config/sharedFlags';
import { useAppSelector } from 'src/shared/store/hooks';
import { growScreen } from 'src/shared/testIds';
import { Heading } from 'src/shared/ui/Heading';
import { Carousel } from '../components/Grow/Carousel/Carousel';
import { EmptyJarsView } from '../components/Grow/EmptyJarsView';
import { GrowIcon, JarIcon } from '../components/Grow/headingIcons';
import { Maintenance } from '../components/Grow/Maintenance';
import { RewardPromo } from '../components/Grow/RewardPromo';
import { looks } from '../components/shared/looks';
import { KnownJars } from '../components/shared/KnownJars';
import { useGrowVisit } from '../hooks/useGrowVisit';
import { useMaintenanceMode } from '../hooks/useMaintenanceMode';
import { useOnboarding } from '../hooks/useOnboarding';
import { getAllJars } from '../store/cacheSelectors';

/**
 * The number skeleton shows two decimals at most and no padding zeros: 12.5 stays "12.5" and 12
 * stays "12".
 */
const messages = {
  heading: { id: 'Grow.screens.Grow.messages.heading', defaultMessage: 'Grow' },
  detailedBalance: {
    id: 'Grow.screens.Grow.messages.detailedBalance',
    defaultMessage: '{balance, number, ::.##}',
  },
};

export function Grow() {
  const { top } = useSafeAreaInsets();
  const { navigate } = useAppNavigation();
  const isImproved = useRewardsImprovedFlow();
  const isInMaintenance = useMaintenanceMode();
  const { shouldShow } = useOnboarding();

  useGrowVisit();
  // `useFocusEffect` runs again whenever its callback changes, so without `useCallback` it would
  // run after every render.
  useFocusEffect(
    useCallback(() => {
      // This is asked again each time the screen regains focus, so `shouldShow` has to be false by
      // the time the user returns from the onboarding, or they are sent there once more.
      if (shouldShow) navigate('JarsOnboarding');
    }, [navigate, shouldShow]),
  );

  return (
    <View style={[looks.fill, { paddingTop: top }]}>
      <Heading.Layout style={styles.heading}>
        <Heading.Tab icon={isImproved ? <JarIcon /> : <GrowIcon />}>
          <FormattedMessage {...messages.heading} />
        </Heading.Tab>
        {!isInMaintenance && <StakedBalanceWithPopup figure={messages.detailedBalance} />}
      </Heading.Layout>
      {isInMaintenance ? <Maintenance /> : <Jars />}
    </View>
  );
}

/**
 * A component of its own, so that the jars are selected only while it is mounted, which it isn't
 * during maintenance.
 */
function Jars() {
  const jars = useAppSelector(getAllJars);
  return (
    <KnownJars none={<Invitation />}>
      <Carousel jars={jars} />
    </KnownJars>
  );
}

function Invitation() {
  const { openRewards } = useDestinations();
  const { isEnabled: hasRewards } = useRewardsFeature();
  // The tab bar's inset is added so that the end of the content can be scrolled clear of the bar.
  const paddingBottom = useTabBarInset() + rem(16);
  const showRewards = () => {
    // `screen` tells this placement of the promotion apart in the event.
    analytics.trackEvent(event.REWARDS_PROMO_CLICKED, { screen: 'empty_state' });
    openRewards();
  };
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.invitation, { paddingBottom }]}
      testID={growScreen.growScreenScrollView}
    >
      <EmptyJarsView />
      {hasRewards && <RewardPromo onPress={showRewards} />}
    </ScrollView>
  );
}

/**
 * `zIndex` keeps the heading above the content that follows it where the two overlap. `minHeight`
 * holds the row's height when the balance is absent.
 */
const styles = StyleSheet.create({
  heading: { zIndex: 1, minHeight: rem(60) },
  invitation: { gap: rem(24), paddingHorizontal: rem(16), paddingTop: rem(8) },
});
