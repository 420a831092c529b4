/*
 * Draws one token as a card with its icon, names, amount and worth in dollars. TokenCard lays out
 * the row and chooses where the knowledge of the balance comes from: the total balance hook for
 * ROZIV, the per-token reading for others. Both ways end in Figures, which shows a placeholder or
 * a dash for what is not known yet. A row whose amount is exactly zero is dimmed.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import rozivBackground from 'assets/images/portfolio/roziv_card_small.webp';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { useBalanceState } from 'src/Dashboard/hooks/useBalanceState';
import { useTotalRozivBalance } from 'src/Dashboard/hooks/useTotalRozivBalance';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { portfolioScreen, sendScreen } from 'src/shared/testIds';
import { AmountPlaceholder } from 'src/shared/ui/AmountPlaceholder';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { getWasBalanceRead } from '../../hooks/useBalanceReading';
import { usePricesState } from '../../hooks/usePricesState';
import type { TokenRow } from '../../store/tokenRows';
import { CardWithInset } from './CardWithInset';
import { ChainSymbol, NearChainIcon, TokenIcon } from './TokenIcon';

/**
 * The amount has two to six decimals: 1.5 is shown as 1.50 and 0.12345678 as 0.123457. The worth
 * has two, behind a literal dollar sign, so 3.456 becomes $3.46. The dash takes no value and
 * ignores the one it is handed.
 */
const messages = {
  amount: { id: 'Portfolio.components.FT.TokenCard.amount', defaultMessage: '{ value, number, ::.00#### }' },
  // eslint-disable-next-line no-template-curly-in-string
  fiat: { id: 'Portfolio.components.FT.TokenCard.fiat', defaultMessage: '${value, number, ::.00}' },
  fiatUndefined: { id: 'Portfolio.components.FT.TokenCard.fiatUndefined', defaultMessage: '—' },
};

/**
 * SMALL is 0, so test a size against undefined and not for truth. The default parameter in
 * TokenCard does this rightly, as it replaces only undefined.
 */
export enum TokenCardSize {
  SMALL,
  MEDIUM,
  DEFAULT,
}

export enum TokenCardType {
  DEFAULT,
  /** Tells on which chain the token lives. */
  MULTICHAIN,
}

const paddings = {
  [TokenCardSize.SMALL]: { horizontalPadding: 12, verticalPadding: 16 },
  [TokenCardSize.MEDIUM]: { horizontalPadding: 16, verticalPadding: 20 },
  [TokenCardSize.DEFAULT]: { horizontalPadding: 20, verticalPadding: 24 },
};

interface Props {
  token: TokenRow;
  /**
   * Gets the whole row back, so one handler can serve a list. Without it CardWithInset receives no
   * handler either.
   */
  onPress?: (token: TokenRow) => void;
  size?: TokenCardSize;
  type?: TokenCardType;
  testID?: string;
}

/** A token in a list: what it is, how much of it the user has, and what that is worth. @shared */
export function TokenCard({
  token,
  onPress,
  size = TokenCardSize.DEFAULT,
  type = TokenCardType.DEFAULT,
  testID,
}: Props) {
  // Read for each token, as hooks may not be skipped, but used only where the token is not ROZIV.
  const wasRead = useAppSelector(getWasBalanceRead(token.symbol));
  const isRoziv = token.symbol === TokenSymbol.ROZIV;
  // Switches on two things: the chain's badge, for tokens on NEAR, and the multichain description,
  // which gives way to the plain name when the token has none.
  const isMultichain = type === TokenCardType.MULTICHAIN;
  const background = isRoziv ? (
    <FastImage
      source={rozivBackground}
      aria-hidden
      style={styles.background}
      testID={portfolioScreen.rozivBackground}
    />
  ) : undefined;

  return (
    <CardWithInset
      {...paddings[size]}
      customBackground={background}
      onPress={onPress && (() => onPress(token))}
      testID={testID}
    >
      <View style={[styles.row, token.amount === 0 && styles.empty]}>
        <View>
          <TokenIcon iconUrl={token.iconUrl} size={40} testID={sendScreen.tokenIcon} />
          {isMultichain && token.chain === ChainSymbol.NEAR && <NearChainIcon />}
        </View>
        <View style={styles.names}>
          <TextStyles.CalloutL numberOfLines={1} testID={sendScreen.symbol}>
            {token.symbol}
          </TextStyles.CalloutL>
          <TextStyles.Footnote numberOfLines={2} style={styles.dim} testID={sendScreen.network}>
            {(isMultichain && token.multichainDescription) || token.name}
          </TextStyles.Footnote>
        </View>
        {isRoziv ? <RozivFigures token={token} /> : <Figures token={token} isWhole={wasRead} />}
      </View>
    </CardWithInset>
  );
}

/**
 * A component of its own so that useTotalRozivBalance runs only for the ROZIV row; inside
 * TokenCard the hook would run for each card. An undefined total means the amount is not whole
 * yet.
 */
const RozivFigures = ({ token }: { token: TokenRow }) => (
  <Figures token={token} isWhole={useTotalRozivBalance().total !== undefined} />
);

/**
 * isWhole tells that the balance is known. While it is false, the amount gives way to a
 * placeholder and the worth to a dash, whatever the prices say.
 */
function Figures({ token, isWhole }: { token: TokenRow; isWhole: boolean }) {
  const [arePricesLoading, havePricesFailed, havePricesLoaded] = usePricesState();
  const [areBalancesLoading, haveBalancesFailed] = useBalanceState();
  // Once prices have loaded, the worth stays visible through later refreshes and failures. Before
  // that, any loading or failure of prices or balances puts the dash there: with balances failed
  // and no prices yet, a card with a known amount shows the amount over a dash.
  const isWorthUnknown =
    !havePricesLoaded && (arePricesLoading || havePricesFailed || areBalancesLoading || haveBalancesFailed);

  return (
    <View style={styles.figures}>
      {isWhole ? (
        <FittedLine as={TextStyles.CalloutL} testID={sendScreen.label}>
          <FormattedMessage {...messages.amount} values={{ value: token.amount }} />
        </FittedLine>
      ) : (
        <AmountPlaceholder style={styles.placeholder} />
      )}
      <TextStyles.Footnote style={styles.dim} testID={sendScreen.value}>
        <FormattedMessage
          {...(isWhole && !isWorthUnknown ? messages.fiat : messages.fiatUndefined)}
          values={{ value: token.fiatValue }}
        />
      </TextStyles.Footnote>
    </View>
  );
}

const styles = StyleSheet.create({
  background: { position: 'absolute', width: '100%', height: '100%', borderRadius: rem(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  empty: { opacity: 0.4 },
  names: { flex: 1 },
  figures: { alignItems: 'flex-end', maxWidth: '52%' },
  placeholder: { width: rem(64), height: rem(16), marginVertical: rem(3), borderRadius: rem(8) },
  dim: { color: Colors.white80 },
});
