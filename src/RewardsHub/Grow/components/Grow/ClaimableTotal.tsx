import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useShowClaimAll } from 'src/ClaimAll/hooks/useShowClaimAll';
import { useInterestOfJarsReading } from 'src/Grow/hooks/useJarReads';
import { useTotalInterest } from 'src/Grow/hooks/useTotalInterest';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Button, Colors, TextStyles, rem } from 'src/shared/design';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import { useWorth } from '../../hooks/useWorth';
import { Card } from './Block';
import { UnreadAmount } from 'src/shared/ui/Unread';

const messages = {
  heading: {
    id: 'RewardsHub.Grow.components.Grow.ClaimableTotal.heading',
    defaultMessage: 'Claimable earnings',
  },
  fiat: {
    id: 'RewardsHub.Grow.components.Grow.ClaimableTotal.fiat',
    // eslint-disable-next-line no-template-curly-in-string
    defaultMessage: '${amount, number, ::.##}',
  },
  cta: { id: 'RewardsHub.Grow.components.Grow.ClaimableTotal.cta', defaultMessage: 'Claim' },
};

export function ClaimableTotal() {
  const { showClaimAll } = useShowClaimAll();
  const reading = useInterestOfJarsReading();
  return (
    <Card style={styles.card} testID="hubClaimable">
      <View style={styles.figures}>
        <TextStyles.CalloutL>
          <FormattedMessage {...messages.heading} />
        </TextStyles.CalloutL>
        {reading.isKnown ? <Interest /> : <UnreadAmount reading={reading} style={styles.placeholder} />}
      </View>
      <Button onPress={showClaimAll}>
        <FormattedMessage {...messages.cta} />
      </Button>
    </Card>
  );
}

/** Stands apart from the card, since it is drawn with every tick of the interest. */
function Interest() {
  const { human } = useTotalInterest().claimableInterest;
  const worth = useWorth(human);
  return (
    <>
      <AnimatedAmount
        amount={human}
        tokenSymbol={TokenSymbol.ROZIV}
        editable={false}
        alwaysDisplayFraction
        inputStyle={AnimatedAmountStyle.JAR_BALANCE}
      />
      {worth !== undefined && (
        <TextStyles.Footnote style={styles.worth}>
          <FormattedMessage {...messages.fiat} values={{ amount: worth }} />
        </TextStyles.Footnote>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  figures: { flex: 1, alignItems: 'flex-start', gap: rem(4) },
  placeholder: { width: rem(120), height: rem(36), marginBottom: rem(21) },
  worth: { color: Colors.white60 },
});
