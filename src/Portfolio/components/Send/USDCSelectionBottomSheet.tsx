import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, type Ref } from 'react';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { useToken } from '../../hooks/useTokensData';
import { BottomSheetBackground } from '../BottomSheetBackground';
import { USDCSelection } from './USDCSelection';

interface Props {
  /** Gets the chosen symbol. The sheet stays until the caller closes it. */
  onPress: (symbol: string) => void;
  /** Where only one of the two is listed there is nothing to ask: to present it gives `onPress` that one at once. */
  ref?: Ref<SheetHandle>;
}

/** Asks which USDC is meant, the native or the bridged one. Lies over the whole app, wherever it is mounted. */
export function USDCSelectionBottomSheet({ onPress, ref }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const native = useToken(TokenSymbol.NUSDC);
  const bridged = useToken(TokenSymbol.USDC);
  useImperativeHandle(ref, () => ({
    present() {
      if (native && bridged) return sheet.current?.present();
      const only = native ?? bridged;
      if (only) onPress(only.symbol);
    },
    close: () => sheet.current?.close(),
  }));

  return (
    <OverlaySheet ref={sheet} backgroundComponent={BottomSheetBackground}>
      <BottomSheetView>
        <USDCSelection onPress={onPress} />
      </BottomSheetView>
    </OverlaySheet>
  );
}
