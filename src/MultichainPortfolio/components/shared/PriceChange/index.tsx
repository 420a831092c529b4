import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { spokenChange } from 'src/shared/ui/spokenChange';

const messages = {
  change: {
    id: 'MultichainPortfolio.components.shared.PriceChange.index.change',
    defaultMessage: '{change, number, ::.######}% (24h)',
  },
};

/** In percent. */
export function PriceChange({ change }: { change: number }) {
  const hasFallen = change < 0;
  const figure = useIntl().formatMessage(messages.change, { change: Math.abs(change) });
  const color = hasFallen ? Colors.red : Colors.tealGreen;
  return (
    <View {...spokenChange(!hasFallen, figure)} style={styles.row}>
      <TriangleIcon color={color} isDown={hasFallen} />
      <TextStyles.Footnote numberOfLines={1} maxFontSizeMultiplier={1.3} style={{ color }}>
        {figure}
      </TextStyles.Footnote>
    </View>
  );
}

const TriangleIcon = ({ color, isDown }: { color: string; isDown: boolean }) => (
  <ScalableSvg size={[10, 8]} style={isDown && styles.down}>
    <Path d="M4.1 0.9Q5 -0.4 5.9 0.9L9.6 6.4Q10.3 8 8.6 8H1.4Q-0.3 8 0.4 6.4Z" fill={color} />
  </ScalableSvg>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(4), flexShrink: 0 },
  down: { transform: [{ rotate: '180deg' }] },
});
