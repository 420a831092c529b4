/*
 * Lays out the total balance, the actions and the token list in one scroll view that can be pulled
 * to refresh. The hooks at the top wire the page to its surroundings: the scroll reference, the
 * tab bar's inset, price fetching and the tab press event.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTotalRozivBalance } from 'src/Dashboard/hooks/useTotalRozivBalance';
import { rem } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { general, sendScreen } from 'src/shared/testIds';
import { PullToRefresh } from 'src/shared/ui/PullToRefresh';
import { ActionsBar } from '../components/FT/ActionsBar';
import { Tokens } from '../components/FT/Tokens';
import { TotalBalance } from '../components/FT/TotalBalance';
import { spinnerColors } from '../components/spinnerColors';
import { usePriceFetching } from '../hooks/usePriceFetching';
import { useTabPressEvent } from '../hooks/useTabPressEvent';

/** The portfolio's page of fungible tokens. */
export function Ft() {
  // Shared by the scroll view and `useScrollToTop`, which scrolls it back when the active tab is
  // pressed again.
  const list = useRef<ScrollView>(null);
  const { reload } = useTotalRozivBalance();
  const paddingBottom = useTabBarInset();
  usePriceFetching();
  useScrollToTop(list);
  useTabPressEvent('crypto');

  return (
    <ScrollView
      ref={list}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom }]}
      refreshControl={<PullToRefresh {...spinnerColors} onRefresh={reload} testID={general.refreshControl} />}
      testID={sendScreen.tokenSelectionScrollView}
    >
      <TotalBalance />
      <ActionsBar />
      <View style={styles.tokens} testID={sendScreen.tokenContainer}>
        <Tokens />
      </View>
    </ScrollView>
  );
}

/**
 * The gap and the tokens' own margin add up, so the tokens stand `rem(20)` + `rem(20)` below the
 * actions.
 */
const styles = StyleSheet.create({
  content: { gap: rem(20), paddingTop: rem(20), paddingHorizontal: rem(16) },
  tokens: { marginTop: rem(20) },
});
