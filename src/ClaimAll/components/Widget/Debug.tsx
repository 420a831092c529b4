import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { getClaimContractId } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { useBurnTimer } from '../../hooks/useBurnTimer';
import { useClaimAllFeature } from '../../flags';

/** Shows developers what the burning face goes by. */
export function Debug() {
  const { isBurningEnabled, burningWarnPeriod } = useClaimAllFeature();
  const lines = {
    'Claim contract: ': useAppSelector(getClaimContractId),
    'Is burning enabled: ': isBurningEnabled,
    'Burning warn period: ': burningWarnPeriod,
    'Burning will start after: ': useBurnTimer((times) => times.burnWillStartAfter),
    'Next burning after: ': useBurnTimer((times) => times.nextBurnAfter),
  };
  return (
    <View style={styles.panel}>
      {Object.entries(lines).map(([label, value]) => (
        <TextStyles.Footnote key={label} allowFontScaling={false} style={styles.line}>
          {`${label}${value}`}
        </TextStyles.Footnote>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { marginBottom: rem(4), padding: rem(12), borderRadius: rem(16), backgroundColor: Colors.red30 },
  line: { color: Colors.white80 },
});
