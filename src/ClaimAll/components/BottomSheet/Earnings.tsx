import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import type { RozivAmount } from 'src/utils/amounts';
import { ClaimInfo } from './ClaimInfo';

const messages = {
  title: { id: 'ClaimAll.components.BottomSheet.Earnings.title', defaultMessage: 'Your earnings' },
};

/** The amount that can be claimed, or that was. */
export const Earnings = ({ rozivAmount, isSuccess }: { rozivAmount: RozivAmount; isSuccess: boolean }) => (
  <LinearGradient colors={['rgba(255, 13, 117, 0.26)', 'rgba(122, 44, 255, 0.14)']} style={styles.card}>
    {!isSuccess && (
      <TextStyles.CalloutM style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutM>
    )}
    <AnimatedAmount
      amount={rozivAmount.human}
      tokenSymbol={TokenSymbol.ROZIV}
      editable={false}
      inputStyle={AnimatedAmountStyle.DAILY_CLAIM_POPUP}
      forcedPrecision={6}
      alwaysDisplayFraction
      style={styles.amount}
      testID="earnings"
    />
    {isSuccess ? <View style={styles.gap} /> : <ClaimInfo rozivAmount={rozivAmount} style={styles.info} />}
  </LinearGradient>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: rem(16),
    paddingTop: rem(20),
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    overflow: 'hidden',
  },
  title: { color: Colors.white80, textAlign: 'center' },
  amount: { justifyContent: 'center' },
  gap: { height: rem(10) },
  info: { marginTop: rem(16) },
});
