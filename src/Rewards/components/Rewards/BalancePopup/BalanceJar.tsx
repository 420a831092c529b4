/*
 * Shows one balance beside a picture of a jar, with an optional line for a pending amount and an
 * optional button. The caller decides the whole look: no choice here depends on the balance
 * itself.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import emptyJar from 'assets/images/rewards/jar_empty.webp';
import fullJar from 'assets/images/rewards/jar_full.webp';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { LinearGradient } from 'platform/gradient';
import { Button, Colors, TextStyles, rem } from 'src/shared/design';
import { growScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { Tokens } from 'src/utils/decimal';

/**
 * The balance arrives as finished text, but the pending amount is a raw number that the message
 * formats to at most two decimals: in English, 12.346 reads 12.35 and 12.5 stays 12.5.
 */
const messages = {
  balance: {
    id: 'Rewards.components.Rewards.BalancePopup.BalanceJar.balance',
    defaultMessage: '{roziv}{balance}',
  },
  growMore: {
    id: 'Rewards.components.Rewards.BalancePopup.BalanceJar.growMore',
    defaultMessage: 'Grow more ROZIV',
  },
  pending: {
    id: 'Rewards.components.Rewards.BalancePopup.BalanceJar.pending',
    defaultMessage: 'Pending: <Value>{roziv}{amount, number, ::.##}</Value>',
  },
};

interface Props {
  title: string;
  /** Already formatted. */
  balance: Tokens;
  /**
   * Zero and undefined both hide the line. The `Boolean` around it matters, because a bare 0 would
   * be rendered as text outside a text component, which React Native rejects.
   */
  pending?: number;
  gradient?: boolean;
  /**
   * Picks the picture and its test id, whatever the balance says.
   */
  empty?: boolean;
  /**
   * Without a handler there is no button.
   */
  onPress?: () => void;
  testID?: string;
}

const Value = chunk(TextStyles.CalloutM);

export const BalanceJar = ({ title, balance, pending, gradient, empty, onPress, testID }: Props) => (
  <LinearGradient
    colors={[Colors.white5, gradient ? Colors.white10 : Colors.white5]}
    style={styles.card}
    testID={testID}
  >
    <TextStyles.BodyM style={styles.dim}>{title}</TextStyles.BodyM>
    <View style={styles.row}>
      <FastImage
        source={empty ? emptyJar : fullJar}
        style={styles.jar}
        testID={empty ? growScreen.emptyJarIcon : growScreen.fullJarIcon}
      />
      <View style={styles.amount}>
        <FittedLine as={TextStyles.TitleL} testID={growScreen.value}>
          <FormattedMessage {...messages.balance} values={{ balance }} />
        </FittedLine>
      </View>
    </View>
    {Boolean(pending) && (
      <TextStyles.Footnote style={[styles.pending, styles.dim]}>
        <FormattedMessage {...messages.pending} values={{ amount: pending, Value }} />
      </TextStyles.Footnote>
    )}
    {onPress && (
      <Button onPress={onPress} testID={growScreen.balanceJarButton}>
        <FormattedMessage {...messages.growMore} />
      </Button>
    )}
  </LinearGradient>
);

/**
 * `amount` takes the width left beside the jar, which gives the fitted line a bound to shrink to.
 */
const styles = StyleSheet.create({
  card: { gap: rem(12), padding: rem(16), borderRadius: rem(16) },
  dim: { color: Colors.white80 },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  jar: { width: rem(56), height: rem(56) },
  amount: { flex: 1 },
  pending: {
    paddingVertical: rem(8),
    paddingHorizontal: rem(12),
    borderRadius: rem(8),
    backgroundColor: Colors.white5,
  },
});
