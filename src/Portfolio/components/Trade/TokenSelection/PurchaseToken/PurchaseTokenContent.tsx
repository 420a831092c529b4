/*
 * Lists the tokens on offer in the shared selection sheet and passes the pressed symbol to the
 * parent. The list comes from the parent, while useListedCrypto is asked only how the reading of
 * it stands.
 */
import type { Ref } from 'react';
import { tradeScreen } from 'src/shared/testIds';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { UnreadPage } from 'src/shared/ui/Unread';
import type { TradeToken } from '../../../../trade/records';
import { useListedCrypto } from '../../../../hooks/Trade/useListedCrypto';
import { CurrencyTile } from '../CurrencyTile';
import { TokenSelectionBottomSheet } from '../TokenSelectionBottomSheet';

const messages = {
  title: {
    id: 'Portfolio.components.Trade.TokenSelection.PurchaseToken.PurchaseTokenContent.title',
    defaultMessage: 'Available tokens to buy',
  },
};

interface Props {
  list: TradeToken[];
  onPress: (symbol: string) => void;
  /**
   * Passed on to the sheet untouched, together with ref.
   */
  isDue: boolean;
  ref?: Ref<SheetHandle>;
}

/** The tokens that can be bought. */
export const PurchaseTokenBottomSheet = ({ list, onPress, ...sheet }: Props) => {
  // Until the reading is known, its state is shown above the tiles. The two do not exclude each
  // other: tokens already in the list stay selectable below it.
  const { reading } = useListedCrypto();
  return (
    <TokenSelectionBottomSheet {...sheet} title={messages.title} titleTestID={tradeScreen.bottomSheetTitle}>
      {!reading.isKnown && <UnreadPage reading={reading} />}
      {list.map((token) => (
        <CurrencyTile
          key={token.symbol}
          currency={token}
          hideBalance
          onPress={onPress}
          testID={token.symbol}
        />
      ))}
    </TokenSelectionBottomSheet>
  );
};
