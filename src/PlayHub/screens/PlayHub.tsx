/*
 * Draws the hub's screen: a fixed header over a scrolling list of the sections that
 * useFilteredSections leaves. Each section's type picks the component that draws it. Gaining focus
 * also marks the hub as seen in the store, as long as the badge flag is on.
 */
import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch } from 'src/shared/store/hooks';
import { CarouselSection } from '../components/PlayHub/CarouselSection';
import { FeaturedSection } from '../components/PlayHub/FeaturedSection';
import { Header } from '../components/PlayHub/Header';
import { feature_show_playhub_badge } from '../flags';
import { useFilteredSections } from '../hooks/useFilteredSections';
import { playHubActions } from '../store/playHubSlice';

const views = { Featured: FeaturedSection, Carousel: CarouselSection };

/** The games that the user has, in the server's order. */
export function PlayHub() {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const hasBadge = useFeatureFlag(feature_show_playhub_badge);
  const sections = useFilteredSections();
  const list = useRef<ScrollView>(null);
  // Pressing the hub's tab while it is open scrolls this list back to the top.
  useScrollToTop(list);

  // The effect runs again whenever its callback changes, so useCallback keeps it from running on
  // every render. If the flag turns on while the screen is in focus, the hub is marked at once.
  useFocusEffect(
    useCallback(() => {
      if (hasBadge) dispatch(playHubActions.setIsPlayHubShown(true));
    }, [dispatch, hasBadge]),
  );

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <Header />
      <ScrollView ref={list} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {sections.map((section, index) => {
          // The configuration may name kinds of a later build.
          const Section = views[section.type] as (typeof views)[keyof typeof views] | undefined;
          // The index keeps the keys apart when two sections have the same type.
          return Section && <Section key={`${section.type}-${index}`} section={section} />;
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: rem(24), paddingTop: rem(8), paddingBottom: rem(120) },
});
