import { BottomSheetModal, BottomSheetView } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { useToken } from '../../hooks/useTokensData';
import { BottomSheetBackground } from '../BottomSheetBackground';
import { USDCSelection } from './USDCSelection';

export interface USDCSelectionHandle {
  /** Where only one of the two is listed there is nothing to ask: `onPress` gets that one at once. */
  open(): void;
  close(): void;
}

interface Props {
  /** Gets the chosen symbol. The sheet stays until the caller closes it. */
  onPress: (symbol: string) => void;
  ref?: Ref<USDCSelectionHandle>;
}

/** Asks which USDC is meant, the native or the bridged one. Lies over the whole app, wherever it is mounted. */
export function USDCSelectionBottomSheet({ onPress, ref }: Props) {
  const sheet = useRef<BottomSheetModal>(null);
  const [isPresented, setPresented] = useState(false);
  const native = useToken(TokenSymbol.NUSDC);
  const bridged = useToken(TokenSymbol.USDC);

  const open = () => {
    if (native && bridged) {
      setPresented(true);
      return sheet.current?.present();
    }
    const only = native ?? bridged;
    if (only) onPress(only.symbol);
  };
  const close = () => {
    if (isPresented) sheet.current?.dismiss();
  };
  useImperativeHandle(ref, () => ({ open, close }));
  useBackPress(isPresented, close);

  return (
    <BottomSheetModal
      ref={sheet}
      accessible={false}
      enableOverDrag={false}
      enablePanDownToClose
      handleComponent={BottomSheetHandle}
      backdropComponent={ModalBackdrop}
      backgroundComponent={BottomSheetBackground}
      onDismiss={() => setPresented(false)}
    >
      <BottomSheetView>
        <USDCSelection onPress={onPress} />
      </BottomSheetView>
    </BottomSheetModal>
  );
}
