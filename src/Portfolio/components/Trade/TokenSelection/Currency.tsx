/*
 * Renders a rounded button with either the chosen item's icon and symbol or a message that asks
 * for a choice. It keeps no state: the look follows from item, disabled, loading and isPrimary,
 * and a press is passed straight to onPress.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { tradeScreen } from 'src/shared/testIds';
import { Shimmer } from 'src/shared/ui/Shimmer';
import type { FiatCurrency } from '../../../trade/records';
import { TokenIcon } from '../../FT/TokenIcon';

interface Props {
  item?: Pick<FiatCurrency, 'symbol' | 'icon_url'>;
  /** Asks for a choice while there is none. */
  message: MessageDescriptor;
  onPress?: () => void;
  /**
   * Blocks presses and removes the chevron, so the pill reads as a plain label.
   */
  disabled?: boolean;
  /**
   * Blocks presses too, but keeps the content laid out at zero opacity under the shimmer, so the
   * pill still takes its size from it.
   */
  loading?: boolean;
  /** Without a choice it stands out as the next thing to do. */
  isPrimary?: boolean;
  testID?: string;
}

/** A pill that names a token or currency, and opens the choice of another. */
export function Currency({ item, message, onPress, disabled, loading, isPrimary, testID }: Props) {
  // Any one of a chosen item, disabled or loading cancels the highlight, even on a primary pill.
  const isCall = isPrimary && !item && !disabled && !loading;
  // The highlighted pill is white, so its text and chevron have to be dark to be readable.
  const color = isCall ? Colors.darkPurple : Colors.white;
  return (
    <TouchableOpacity
      role="button"
      disabled={disabled || loading}
      onPress={onPress}
      style={[styles.pill, isCall && styles.call]}
      testID={testID}
    >
      {loading && <Shimmer duration={1000} />}
      <View style={[styles.content, loading && styles.hidden]}>
        {item && (
          <View testID={`icon-${item.symbol}`}>
            <TokenIcon iconUrl={item.icon_url} size={24} />
          </View>
        )}
        <TextStyles.CalloutM
          style={[styles.text, { color: disabled && !item ? Colors.white60 : color }]}
          testID={tradeScreen.currencyCaption}
        >
          {item ? item.symbol : <FormattedMessage {...message} />}
        </TextStyles.CalloutM>
        {!disabled && <Icon type={IconType.CHEVERON_DOWN} color={color} />}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: rem(90),
    maxWidth: '100%',
    borderRadius: rem(22),
    backgroundColor: Colors.white5,
    overflow: 'hidden',
  },
  call: { backgroundColor: Colors.white },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(44),
    paddingHorizontal: rem(14),
  },
  hidden: { opacity: 0 },
  text: { flexShrink: 1 },
});
