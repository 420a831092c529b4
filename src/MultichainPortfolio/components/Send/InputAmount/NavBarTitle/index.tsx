/*
 * Renders a bordered pill that names the recipient of a transfer by a shortened address, next to
 * the icon of the token being sent. The symbol serves to look the token up and is not shown
 * itself. Without a token from that lookup the whole pill stays away, address included.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { shortenAddress } from 'src/shared/chain/addresses';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useMultichainToken } from '../../../../hooks/useMultichainToken';

const messages = {
  sending: {
    id: 'MultichainPortfolio.components.Send.InputAmount.NavBarTitle.index.sending',
    defaultMessage: 'Sending to',
  },
};

export function NavBarTitle({ symbol, address }: { symbol: string; address: string }) {
  const token = useMultichainToken(symbol);
  // The icon's URL is read from the token below, so there must be one by then. The hook stands
  // above this return and so runs on every render.
  if (!token) return null;
  return (
    <View style={styles.pill}>
      <TextStyles.Footnote numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.label}>
        <FormattedMessage {...messages.sending} />
      </TextStyles.Footnote>
      <FastImage source={{ uri: token.icon_thumb_url }} style={styles.icon} />
      <TextStyles.CalloutM numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.address}>
        {shortenAddress(address)}
      </TextStyles.CalloutM>
    </View>
  );
}

/**
 * The label may shrink and the address may not, so a narrow bar cuts the words short before it
 * touches the address.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: rem(6),
    maxWidth: '100%',
    paddingVertical: rem(6),
    paddingHorizontal: rem(12),
    borderWidth: 1,
    borderRadius: rem(18),
    borderColor: Colors.white10,
  },
  label: { flexShrink: 1, color: Colors.white60 },
  icon: { width: rem(16), height: rem(16), borderRadius: rem(8) },
  address: { flexShrink: 0 },
});
