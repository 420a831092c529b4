import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';

export const CURRENCY_SELECTOR_WIDTH = rem(81);

interface Props {
  selectedCurrency: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands at the start of an amount's field. */
export const CurrencySelector = ({ selectedCurrency, onPress, style }: Props) => (
  <TouchableOpacity role="button" activeOpacity={0.8} onPress={onPress} style={[styles.block, style]}>
    <TextStyles.CalloutL>{selectedCurrency}</TextStyles.CalloutL>
    <Icon type={IconType.CHEVERON_DOWN} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(4),
    width: CURRENCY_SELECTOR_WIDTH,
    height: rem(48),
    borderTopStartRadius: rem(16),
    borderBottomStartRadius: rem(16),
    backgroundColor: Colors.white5,
  },
});
