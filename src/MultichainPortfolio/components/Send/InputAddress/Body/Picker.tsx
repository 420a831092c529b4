/*
 * Shows an icon, a symbol and a chevron that together form one button; what a tap opens is up to
 * the caller.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useMultichainToken } from '../../../../hooks/useMultichainToken';

/** The token that is sent. */
export function Picker({ symbol, onPress }: { symbol: string; onPress: () => void }) {
  const token = useMultichainToken(symbol);
  // While the symbol finds no token, nothing is drawn, not even the button, so another token can't
  // be chosen from here either.
  if (!token) return null;
  return (
    <TouchableOpacity role="button" activeOpacity={0.7} onPress={onPress} style={styles.row}>
      <FastImage source={{ uri: token.icon_thumb_url }} resizeMode="contain" style={styles.icon} />
      <TextStyles.TitleL>{token.symbol}</TextStyles.TitleL>
      <Icon type={IconType.CHEVERON_DOWN} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(6), minHeight: rem(44) },
  icon: { width: rem(24), height: rem(24), borderRadius: rem(12) },
});
