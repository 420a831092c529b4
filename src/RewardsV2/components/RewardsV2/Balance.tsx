/*
 * Shows an amount in a pill beside an icon. Whether it can be pressed follows from `onPress`
 * alone: with it the pill is a touchable button with a chevron, without it a plain view.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { ChevronBadge } from 'src/shared/ui/ChevronRight';
import { cut, type BN } from 'src/utils/decimal';

/**
 * `.00` asks for exactly two decimals, so 7 is printed as 7.00 in English.
 */
const messages = {
  balance: {
    id: 'RewardsV2.components.RewardsV2.Balance.balance',
    defaultMessage: '{balance, number, ::.00}',
  },
};

interface Props {
  balance: BN;
  icon: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Balance({ balance, icon, onPress, style, testID }: Props) {
  // Both components take the shared style and test id; the props of a button are spread in when
  // there is a handler. The passed style comes last, which is what lets Header remove the pill's
  // vertical padding.
  const Pill = onPress ? TouchableOpacity : View;
  return (
    <Pill
      // Phones take no `role` here.
      {...(onPress && { accessibilityRole: 'button', activeOpacity: 0.7, onPress })}
      style={[styles.pill, style]}
      testID={testID}
    >
      {icon}
      <TextStyles.CalloutL maxFontSizeMultiplier={1.2}>
        <FormattedMessage {...messages.balance} values={{ balance: cut(balance, 2).toNumber() }} />
      </TextStyles.CalloutL>
      {onPress && <ChevronBadge />}
    </Pill>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    paddingVertical: rem(10),
    paddingHorizontal: rem(12),
    borderRadius: rem(100),
    backgroundColor: Colors.white10,
  },
});
