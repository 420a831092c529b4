/*
 * Stacks the balance, the actions and, once onboarding has been shown, the claim widget in one
 * rounded card. The gradient comes first and fills the card, so it lies behind the rest.
 * `onLayout` sits on the outer View, so it reports the size of the whole card, which changes when
 * the claim part appears.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { ClaimAllBalance } from 'src/ClaimAll/components/Widget/ClaimAllBalance';
import { Colors, rem } from 'src/shared/design';
import { useOnboardingShown } from 'src/shared/hooks/useOnboardingShown';
import { homeScreen } from 'src/shared/testIds';
import { BalanceView } from './BalanceView/BalanceView';
import { DashboardButtons } from './DashboardButtons';

/** The balance card: what the user has, what can be done with it, and what waits to be claimed. */
export const DashboardContent = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => (
  <View onLayout={onLayout} style={styles.card} testID={homeScreen.homeScreenContainer}>
    <LinearGradient colors={[Colors.white10, Colors.white5]} style={styles.face} />
    <BalanceView />
    <DashboardButtons forHeader={false} />
    <View style={styles.divider} />
    {useOnboardingShown() && (
      <View style={styles.claim}>
        <ClaimAllBalance />
      </View>
    )}
  </View>
);

/**
 * `card` clips its content to the rounded corners; `face` repeats the radius so that its own
 * border follows them.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: rem(16), borderRadius: rem(24), overflow: 'hidden' },
  face: { ...StyleSheet.absoluteFill, borderRadius: rem(24), borderWidth: 1, borderColor: Colors.white5 },
  claim: { padding: rem(8) },
  divider: { height: rem(1), backgroundColor: Colors.white10 },
});
