/*
 * One row in the list of networks: the icon, the name and how much of the token lies there. The
 * amount is worked out from the distribution's raw balance and the token's decimals, and a press
 * hands back the network alone. Rows fade in one after another, timed by the index that the list
 * gives them.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { getHumanAmount } from 'src/utils/amounts';
import { isRoziv } from '../../../hooks/useMultichainToken';
import { toSixPlaces } from '../../../store/multichainSelectors';
import type { Distribution } from '../../../store/networksOfToken';
import type { NetworkRecord } from '../../../store/records';

/**
 * Both allow six decimals, the same number of places that the amount is brought to beforehand.
 */
const messages = {
  rozivAmount: {
    id: 'MultichainPortfolio.components.shared.ChainSelection.Item.rozivAmount',
    defaultMessage: '{roziv}{amount, number, ::.######}',
  },
  tokenAmount: {
    id: 'MultichainPortfolio.components.shared.ChainSelection.Item.tokenAmount',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
};

/**
 * Milliseconds per step. In a list of three, the bottom row has index 1 and waits 50, and the top
 * row has index 3 and waits 150.
 */
const DELAY = 50;
const BORDER = [Colors.white30, Colors.white5];
const FILL = ['#3A2068', '#1C1038'] as const;

interface Props {
  /** Counted from the bottom, where the first row comes in. */
  index: number;
  distribution: Distribution;
  /**
   * Gets the network record itself, not the distribution it came with.
   */
  onPress: (network: NetworkRecord) => void;
}

export function Item({ index, distribution: { network, token, balance }, onPress }: Props) {
  // The token's decimals come from this distribution, so each network's balance is read with the
  // decimals of its own token record. The places are limited only after that conversion.
  const amount = toSixPlaces(getHumanAmount(balance, token.decimals));
  // The gradient fill comes before the icon and the texts so that they are drawn over it.
  return (
    <Animated.View entering={FadeIn.delay(DELAY * index)} style={styles.place}>
      <PressableScale role="button" onPress={() => onPress(network)}>
        <GradientBorderedView
          colors={BORDER}
          startPoint={{ x: 0, y: 0 }}
          endPoint={{ x: 1, y: 1 }}
          style={styles.row}
        >
          <LinearGradient colors={FILL} style={StyleSheet.absoluteFill} />
          <FastImage source={{ uri: network.icon_thumb_url }} style={styles.icon} />
          <View style={styles.texts}>
            <TextStyles.CalloutL numberOfLines={1}>{network.name}</TextStyles.CalloutL>
            <FittedLine as={TextStyles.Footnote} style={styles.amount}>
              <FormattedMessage
                {...(isRoziv(token.symbol) ? messages.rozivAmount : messages.tokenAmount)}
                values={{ amount, symbol: token.symbol }}
              />
            </FittedLine>
          </View>
        </GradientBorderedView>
      </PressableScale>
    </Animated.View>
  );
}

/**
 * The row's hidden overflow clips the fill to the rounded corners. Since the texts may shrink, a
 * long network name is cut short instead of pushing the row wider than the list.
 */
const styles = StyleSheet.create({
  place: { maxWidth: '100%' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(10),
    minWidth: rem(180),
    paddingVertical: rem(8),
    paddingHorizontal: rem(12),
    borderWidth: 1,
    borderRadius: rem(16),
    overflow: 'hidden',
  },
  icon: { width: rem(24), height: rem(24), borderRadius: rem(12) },
  texts: { flexShrink: 1 },
  amount: { color: Colors.white60 },
});
