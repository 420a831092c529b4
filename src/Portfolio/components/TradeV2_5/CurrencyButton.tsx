/*
 * Shows a token or currency with its icon and a chevron, and hands presses to the caller. The
 * medium size adds a balance, which comes from the token's data but counts only once the store
 * says that it was read.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { entrance } from 'src/shared/ui/motion';
import { cut } from 'src/utils/decimal';
import { getWasBalanceRead } from '../../hooks/useBalanceReading';
import { useToken } from '../../hooks/useTokensData';
import { PaymentMethodType } from '../../trade/records';
import { TokenIcon } from '../FT/TokenIcon';

/**
 * The pattern shows up to six decimals without padding, so 1.5 stays 1.5. The amount goes through
 * cut with the same 6 beforehand; the two belong together.
 */
const messages = {
  balance: {
    id: 'Portfolio.components.TradeV2_5.CurrencyButton.balance',
    defaultMessage: 'Balance: {amount, number, ::.######}',
  },
};

/**
 * Plays again on each change of symbol, because the row has the symbol as its key and React mounts
 * a new one.
 */
const arrival = entrance({ duration: 200, rise: -12 });

interface Props {
  symbol: string;
  type?: PaymentMethodType;
  iconUrl?: string;
  onPress: () => void;
  /** The larger one tells the balance too. */
  size?: 'small' | 'medium';
}

/** Names a side of the trade, and opens the choice of another token or currency. */
export function CurrencyButton({
  symbol,
  type = PaymentMethodType.CRYPTO,
  iconUrl,
  onPress,
  size = 'small',
}: Props) {
  const token = useToken(symbol);
  // Tells a balance of zero from one not read yet. An unread token leaves the balance undefined,
  // and its line is left out rather than showing a premature figure; a fiat currency has 0 at
  // once, so its line does appear.
  const wasRead = useAppSelector(getWasBalanceRead(symbol));
  const isMedium = size === 'medium';
  // The wallet holds tokens alone.
  const balance = type === PaymentMethodType.FIAT ? 0 : wasRead ? token?.amount : undefined;
  return (
    <TouchableOpacity role="button" onPress={onPress} style={touchReach(10)}>
      <Animated.View key={symbol} style={[styles.row, arrival]}>
        <TokenIcon iconUrl={iconUrl} size={isMedium ? 30 : 20} />
        <View>
          <View style={styles.name}>
            <TextStyles.CalloutL>{symbol}</TextStyles.CalloutL>
            <Icon type={IconType.CHEVERON_DOWN} />
          </View>
          {isMedium && balance !== undefined && (
            <TextStyles.Footnote style={styles.balance}>
              <FormattedMessage {...messages.balance} values={{ amount: cut(balance, 6).toNumber() }} />
            </TextStyles.Footnote>
          )}
        </View>
      </Animated.View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  name: { flexDirection: 'row', alignItems: 'center', gap: rem(2) },
  balance: { color: Colors.white60 },
});
