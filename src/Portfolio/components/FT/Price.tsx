/*
 * Shows a token's price, its change over the last day and a link to the source of the prices. The
 * rate and the percentage come in as props; the change in dollars is derived from them, and both
 * sums are formatted by one hook. The store is asked only whether prices have arrived, and until
 * then a placeholder stands in for price and change. The footer is shown in either case.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useExternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppSelector } from 'src/shared/store/hooks';
import { getLastFetchTimestamp } from 'src/shared/store/prices/pricesSelectors';
import { portfolioScreen } from 'src/shared/testIds';
import { AmountPlaceholder } from 'src/shared/ui/AmountPlaceholder';
import { useFormattedPrice } from '../../hooks/useFormattedPrice';
import { getDailyPriceChange } from '../../store/tokenRows';
import { CardWithInset } from './CardWithInset';

/**
 * The value arrives as text that is already formatted, while percents is a number that the message
 * cuts to at most two decimals: 3.14159 reads 3.14.
 */
const messages = {
  change: {
    id: 'Portfolio.components.FT.Price.change',
    defaultMessage: '{value} ({percents, number, ::.##}%) Last 24h',
  },
  poweredBy: { id: 'Portfolio.components.FT.Price.poweredBy', defaultMessage: 'Prices powered by' },
  coingecko: { id: 'Portfolio.components.FT.Price.coingecko', defaultMessage: 'Coingecko' },
};

/**
 * Icon, text colour and pill colour are kept together so that they switch as one.
 */
const rising = { icon: IconType.STATS_UP, color: Colors.tealGreen, backgroundColor: Colors.tealGreen10 };
const falling = { icon: IconType.STATS_DOWN, color: Colors.lightRed, backgroundColor: Colors.lightRed10 };

interface Props {
  symbol: string;
  /** Dollars for one token. */
  exchangeRate: number;
  /** In percent. */
  dailyChange: number;
}

export function Price({ symbol, exchangeRate, dailyChange }: Props) {
  // The results are taken in the order of the two sums passed in: the price, then the change.
  const [price, change] = useFormattedPrice(
    '$',
    exchangeRate,
    getDailyPriceChange(exchangeRate, dailyChange),
  );
  // Only a negative change counts as falling, so a change of exactly 0 gets the rising look.
  const { icon, color, backgroundColor } = dailyChange < 0 ? falling : rising;
  // Decided by the time of the last fetch and not by the rate, so a rate of 0 is still shown as a
  // price once prices have come.
  const havePricesCome = useAppSelector(getLastFetchTimestamp) > 0;
  // The wider type makes the lookups below allow for a missing table and for symbols that have no
  // entry.
  const pages: Record<string, string | undefined> | undefined = useExternalLinks().coingecko;
  // A symbol without its own page uses the DEFAULT one. If that is missing too, the link is still
  // drawn but a press does nothing.
  const page = pages?.[symbol] ?? pages?.DEFAULT;

  return (
    <CardWithInset verticalPadding={16} testID={portfolioScreen.priceCard}>
      {havePricesCome ? (
        <>
          <TextStyles.TitleL testID={portfolioScreen.fiatPrice}>{price}</TextStyles.TitleL>
          <View style={[styles.pill, { backgroundColor }]} testID={portfolioScreen.dailyChangeWrapper}>
            <Icon type={icon} color={color} />
            <TextStyles.CalloutM style={[styles.change, { color }]} testID={portfolioScreen.dailyChangeText}>
              <FormattedMessage {...messages.change} values={{ value: change, percents: dailyChange }} />
            </TextStyles.CalloutM>
          </View>
        </>
      ) : (
        <AmountPlaceholder />
      )}
      <View style={styles.footer}>
        <TextStyles.Footnote style={styles.poweredBy} testID={portfolioScreen.poweredByText}>
          <FormattedMessage {...messages.poweredBy} />
        </TextStyles.Footnote>
        <TouchableOpacity
          role="link"
          onPress={() => page && openUrl(page)}
          style={styles.reach}
          testID={portfolioScreen.coingeckoLink}
        >
          <TextStyles.Footnote style={styles.link}>
            <FormattedMessage {...messages.coingecko} />
          </TextStyles.Footnote>
        </TouchableOpacity>
      </View>
    </CardWithInset>
  );
}

/**
 * The pill's maximum width and the shrinking text work together, so a long change wraps inside the
 * pill and does not run past the card. The footer wraps as well, which lets the link move to a
 * second line.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: rem(6),
    maxWidth: '100%',
    marginTop: rem(8),
    paddingVertical: rem(6),
    paddingHorizontal: rem(10),
    borderRadius: rem(14),
  },
  change: { flexShrink: 1 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: rem(4),
    marginTop: rem(16),
    paddingTop: rem(12),
    borderTopWidth: 1,
    borderColor: Colors.white10,
  },
  poweredBy: { color: Colors.white60 },
  reach: touchReach(rem(14)),
  link: { textDecorationLine: 'underline' },
});
