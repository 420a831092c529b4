import { BottomSheetModal, BottomSheetView } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { FirmBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';
import { getIsShown, wheelActions } from '../store';
import { Background } from './Background';
import { Content } from './Content';

/** Opens whenever somebody has asked for it. */
export function SpinTheWheelSheet() {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(getIsShown);
  const sheet = useRef<BottomSheetModal>(null);
  const [isLeaving, setLeaving] = useState(false);
  const [isClaiming, setClaiming] = useState(false);

  useEffect(() => {
    if (isShown) sheet.current?.present();
  }, [isShown]);

  const close = () => sheet.current?.dismiss();
  useBackPress(isShown, () => isClaiming || close());

  const onDismiss = () => {
    setLeaving(false);
    dispatch(wheelActions.setShown(false));
  };

  return (
    <BottomSheetModal
      ref={sheet}
      accessible={false}
      {...verticalPull}
      detached
      enableOverDrag={false}
      enablePanDownToClose={!isClaiming}
      handleComponent={null}
      backdropComponent={FirmBackdrop}
      backgroundComponent={Background}
      onAnimate={(_, to) => setLeaving(to === -1)}
      onDismiss={onDismiss}
    >
      <BottomSheetView>
        <Content isFocused={isShown && !isLeaving} onClose={close} {...{ isClaiming, setClaiming }} />
      </BottomSheetView>
    </BottomSheetModal>
  );
}
