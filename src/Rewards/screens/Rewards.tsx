/*
 * Lists the prize draws in sections, either as one vertical list or as a carousel for each
 * section, with pills to pick a section. `useOptInOffersSections` supplies the sections, and
 * `useSectionSelection` supplies the selected section and the `scrollRef`, which the pills and the
 * layouts work with together. Without any section, `ListFace` takes the place of the layout and
 * gets the state of the query. The first generation adds a heading with the balance, and opens the
 * intro on focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useOptInOffersSections } from 'src/RewardsV2/hooks/useOptInOffersSections';
import { analytics } from 'src/shared/analytics/analytics';
import { AccountPreviewType } from 'src/shared/api/appApi';
import { IconType, rem } from 'src/shared/design';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useUpdateAccountPreviews } from 'src/shared/hooks/useUpdateAccountPreviews';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useRewardsV2 } from 'src/shared/store/config/sharedFlags';
import { useAppSelector } from 'src/shared/store/hooks';
import { rewardsScreen } from 'src/shared/testIds';
import { Heading } from 'src/shared/ui/Heading';
import { StakedBalanceWithPopup } from '../components/Rewards/BalancePopup/StakedBalanceWithPopup';
import { CarouselLayout } from '../components/shared/CarouselLayout';
import { ListFace } from '../components/shared/ListFace';
import { Section } from '../components/shared/Section';
import { SectionPills } from '../components/shared/SectionPills';
import { VerticalLayout } from '../components/shared/VerticalLayout';
import { getCardHeight, RewardCard } from '../components/Rewards/RewardCard/RewardCard';
import { RewardsIcon } from '../components/shared/RewardsIcon';
import { listEvent } from '../events';
import { useSectionSelection } from '../hooks/useSectionSelection';
import { useSwipeReport } from '../hooks/useSwipeReport';
import { useOptInOffersVerticalView } from '../flags';
import { rewardsApi } from '../store/rewardsApi';
import { getIsAlreadyVisited } from '../store/rewardsSlice';
import type { RewardOffer } from '../store/types';

const messages = {
  heading: { id: 'Rewards.screens.Rewards.heading', defaultMessage: 'Rewards' },
  comingSoon: { id: 'Rewards.screens.Rewards.comingSoon', defaultMessage: 'Coming Soon' },
  expired: { id: 'Rewards.screens.Rewards.expired', defaultMessage: 'Finished prize draws' },
  pillComingSoon: { id: 'Rewards.screens.Rewards.pillComingSoon', defaultMessage: 'Coming soon' },
  pillExpired: { id: 'Rewards.screens.Rewards.pillExpired', defaultMessage: 'Finished' },
  empty: { id: 'Rewards.screens.Rewards.empty', defaultMessage: 'No prize draws right now' },
  emptyDescription: {
    id: 'Rewards.screens.Rewards.emptyDescription',
    defaultMessage: 'New draws will show up here.',
  },
  detailedBalance: {
    id: 'Rewards.screens.Rewards.detailedBalance',
    defaultMessage: '{balance, number, ::.##}',
  },
};

/**
 * The pills have shorter wordings than the section titles: 'Finished' as against 'Finished prize
 * draws'.
 */
const pillNames = { comingSoon: messages.pillComingSoon, expired: messages.pillExpired };
/**
 * Constant on purpose, as React Native's lists do not support changing this on the fly. An item
 * that is only partly visible has to cover 90 percent of the viewport, and an item has to stay for
 * 250 ms, before it counts as viewed.
 */
const viewability = { viewAreaCoveragePercentThreshold: 90, minimumViewTime: 250 };

/**
 * Defined outside the component to keep its identity: `useFocusEffect` runs again when its
 * callback changes, so an inline arrow would report a view with every render of the focused
 * screen.
 */
const trackView = () => analytics.trackEvent(listEvent.SCREEN_VIEWED);
/**
 * The vertical layout is given one height for its cards, `getCardHeight()`, so its rows need
 * `isFixedHeight` to agree with it.
 */
const renderRow = (offer: RewardOffer, sectionKey: string) => (
  <RewardCard offer={offer} type={sectionKey} isFullWidth isFixedHeight />
);
const renderItem = (offer: RewardOffer, isAlone: boolean) => (
  <RewardCard offer={offer} isFullWidth={isAlone} />
);

/** The prize draws: a tab of its own in the first generation, the Win page in the second, and a page of the hub. */
export function Rewards() {
  const isV2 = useRewardsV2();
  const isVertical = useOptInOffersVerticalView();
  // Titles are passed for the carousels only. `messages` goes in whole and has the same
  // `comingSoon` and `expired` keys as `pillNames`, so a rename has to cover both.
  const sections = useOptInOffersSections(pillNames, isVertical ? undefined : messages);
  const { scrollRef, selectedType, setSelectedType, onPillPress } = useSectionSelection('win', sections);

  const { reportSwipe, forget } = useSwipeReport(listEvent.LIST_SWIPED);
  // The cards come from the sections above. This result goes to `ListFace` alone, which is shown
  // whenever there are no sections, whatever the reason.
  const read = rewardsApi.useGetRewardOffersQuery();

  useAppState({ didBecomeActive: forget });
  // Called in both generations, because a hook must not depend on a condition; the flag is checked
  // inside.
  useIntro(isV2);
  useFocusEffect(trackView);
  useFocusEffect(useUpdateAccountPreviews(AccountPreviewType.REWARDS));

  // With `edges` undefined the view pads all sides, so the heading of the first generation clears
  // the status bar. The second generation has no heading here and pads the bottom only.
  return (
    <SafeAreaView edges={isV2 ? ['bottom'] : undefined} style={styles.screen}>
      {!isV2 && (
        <Heading.Layout style={styles.heading}>
          <Heading.Tab icon={<RewardsIcon />}>
            <FormattedMessage {...messages.heading} />
          </Heading.Tab>
          <StakedBalanceWithPopup
            figure={messages.detailedBalance}
            onOpen={() => analytics.trackEvent(listEvent.LIST_GROW_CLICKED)}
            onPressGrow={() => analytics.trackEvent(listEvent.GROW_POPUP_BUTTON_CLICKED)}
          />
        </Heading.Layout>
      )}
      <SectionPills sections={sections} selected={selectedType} onPress={onPillPress} />
      {sections.length === 0 ? (
        <ListFace
          read={read}
          icon={IconType.TROPHY}
          title={messages.empty}
          description={messages.emptyDescription}
        />
      ) : isVertical ? (
        <VerticalLayout
          sections={sections}
          renderCard={renderRow}
          cardHeight={getCardHeight()}
          viewability={viewability}
          selectedType={selectedType}
          setSelectedType={setSelectedType}
          scrollRef={scrollRef}
        />
      ) : (
        <CarouselLayout
          sections={sections}
          renderSection={({ key, title, offers }) => (
            <Section
              name={key}
              title={title}
              data={offers}
              renderItem={renderItem}
              onSwiped={() => reportSwipe(key)}
            />
          )}
          setSelectedType={setSelectedType}
          scrollRef={scrollRef}
          testID={rewardsScreen.rewardsVerticalScrollView}
        />
      )}
    </SafeAreaView>
  );
}

/** The first generation greets a visitor with the intro until it has been closed. */
function useIntro(isV2: boolean): void {
  const { navigate } = useAppNavigation();
  const isVisited = useAppSelector(getIsAlreadyVisited);
  // Runs on each focus, and again if a dependency changes while the screen is focused. Without
  // `useCallback` it would run with every render.
  useFocusEffect(
    useCallback(() => {
      // The intro sets the visited flag before it goes back, so the focus that follows finds
      // `isVisited` true and stays here. Leaving the intro without the flag would lead straight
      // back into it.
      if (!isV2 && !isVisited) navigate('RewardsIntro');
    }, [isV2, isVisited, navigate]),
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // As high with the pill as without it.
  heading: { minHeight: rem(60) },
});
