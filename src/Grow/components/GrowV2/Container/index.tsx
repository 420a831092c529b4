/*
 * Builds the Grow home as one scrolling page, with a guided tour laid over it while there are
 * steps to show. The ref to the page is shared: the scroll view fills it, useScrollToTop uses it,
 * and the tour receives it too. Skipping and finishing both close the tour, each with its own
 * reason, but finishing also moves on to creating a jar.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GrowPromoView } from 'src/Dashboard/components/Dashboard/GrowPromoView';
import { useGrowPromoView } from 'src/Dashboard/hooks/useGrowPromoView';
import { looks } from '../../shared/looks';
import { useOnboardingV2 } from '../../../hooks/useOnboardingV2';
import { QuitReason } from 'src/shared/api/onboardingApi';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { growScreen } from 'src/shared/testIds';
import { Onboarding } from 'src/shared/ui/Onboarding/Onboarding';
import { Claimable } from '../Claimable';
import { Header } from '../Header';
import { JarsCategories } from '../JarsCategories';

const messages = {
  onboardingCta: {
    id: 'Grow.components.GrowV2.Container.index.onboardingCta',
    defaultMessage: 'Start Growing',
  },
};

/** Lets the tour scroll even the last block into its spotlight. */
const ROOM_FOR_TOUR = 1000;

/** The home of a user who has jars. */
export function Container() {
  const { formatMessage } = useIntl();
  const { navigate } = useAppNavigation();
  const { onboardingSteps, closeOnboarding } = useOnboardingV2();
  const { isEnabledOnGrow } = useGrowPromoView();
  // The extra room lasts as long as the tour: with an inset of 80 the padding is 1080, and 80
  // again once the steps are gone.
  const paddingBottom = useTabBarInset() + (onboardingSteps ? ROOM_FOR_TOUR : 0);
  const page = useRef<ScrollView>(null);
  // Pressing the tab that is already open brings the page back to its top.
  useScrollToTop(page);

  // Closing isn't awaited, so the user moves on at once, however long it takes.
  const endTour = () => {
    void closeOnboarding(QuitReason.COMPLETED);
    navigate('CreateGrowNavigator');
  };

  // The tour comes after the scroll view and outside it, so it is painted on top and stays put
  // while the page scrolls beneath. Its absolute fill is measured against this outer view.
  return (
    <View style={looks.fill}>
      <ScrollView
        ref={page}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom }}
        testID={growScreen.growScreenScrollView}
      >
        <Header />
        <Claimable />
        <View style={styles.sections}>
          {isEnabledOnGrow && <GrowPromoView isGrowL1 />}
          <JarsCategories />
        </View>
      </ScrollView>
      {onboardingSteps && (
        <Onboarding
          scrollRef={page}
          steps={onboardingSteps}
          cta={formatMessage(messages.onboardingCta)}
          onSkip={() => void closeOnboarding(QuitReason.CANCELED)}
          onEnd={endTour}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: rem(16), paddingTop: rem(24), paddingBottom: rem(16) },
});
