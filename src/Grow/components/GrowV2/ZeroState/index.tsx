/*
 * Builds the scrolling home page from a picture, an offer, the onboarding and the latest rewards.
 * What useCanGrow reports picks the offer: StartEarning when the balance suffices and LowBalance
 * when it doesn't. Until that reading is known, UnreadAction takes the place of the offer, so
 * neither is shown on a guess.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinearGradient } from 'platform/gradient';
import { LatestRewards } from '../../shared/LatestRewards';
import { looks } from '../../shared/looks';
import { NoJarsOnboarding } from '../../shared/NoJarsOnboarding';
import { PromoImage } from '../../shared/PromoImage';
import { useCanGrow } from '../../../hooks/useCanGrow';
import { Colors, rem } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { growScreen } from 'src/shared/testIds';
import { UnreadAction } from 'src/shared/ui/Unread';
import { LowBalance } from './LowBalance';
import { StartEarning } from './StartEarning';

/** The home of a user who has never had a jar. */
export function ZeroState() {
  const { canGrow, reading } = useCanGrow();
  const isLowBalance = !canGrow;
  // These pad the content and not the ScrollView itself, so the page scrolls behind the status and
  // tab bars, yet its first and last blocks can be brought clear of them.
  const insets = { paddingTop: useSafeAreaInsets().top, paddingBottom: useTabBarInset() + rem(16) };
  const page = useRef<ScrollView>(null);
  // Tapping the tab that is already open scrolls the page to its top. The same ref goes to
  // NoJarsOnboarding.
  useScrollToTop(page);

  return (
    <LinearGradient colors={['#22094A', Colors.darkPurple]} style={looks.fill}>
      <ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={insets}
        testID={growScreen.growScreenScrollView}
      >
        <PromoImage style={styles.picture} />
        <View style={styles.blocks}>
          <View style={styles.offer}>
            {!reading.isKnown && <UnreadAction reading={reading} />}
            {reading.isKnown && (isLowBalance ? <LowBalance /> : <StartEarning />)}
          </View>
          <NoJarsOnboarding scrollRef={page} isLowBalance={isLowBalance} />
          <LatestRewards />
        </View>
      </ScrollView>
    </LinearGradient>
  );
}

/**
 * The small gap in the offer applies between the parts of LowBalance and StartEarning too, as both
 * return fragments. Their buttons add margins of their own to it.
 */
const styles = StyleSheet.create({
  picture: { paddingTop: rem(40), paddingBottom: rem(48) },
  blocks: { gap: rem(32) },
  offer: { alignItems: 'center', gap: rem(6), paddingHorizontal: rem(24) },
});
