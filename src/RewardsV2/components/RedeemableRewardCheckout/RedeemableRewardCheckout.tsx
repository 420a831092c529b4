/*
 * Wraps the checkout content in a sheet that its owner opens and closes through a ref. The inner
 * ref drives the real sheet, and the same close function serves the owner and the content.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { drawerEvent } from '../../events';
import type { RewardProduct } from '../../store/types';
import { analytics } from 'src/shared/analytics/analytics';
import { BottomSheetBackground } from 'src/shared/ui/BottomSheet/BottomSheetBackground';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { ScreenSheet } from 'src/shared/ui/BottomSheet/ScreenSheet';
import { Content, type ContentProps } from './Content';

/**
 * Until a product is given the sheet has no content.
 */
interface Props extends Omit<ContentProps, 'product' | 'onClose'> {
  product?: RewardProduct;
  ref?: Ref<SheetHandle>;
}

/** The sheet in which one product is paid. Only its cross closes it. */
export function RedeemableRewardCheckout({ ref, product, ...props }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.close();

  // The owner gets this handle instead of the sheet's own, so each opening through it is counted.
  useImperativeHandle(ref, () => ({
    present() {
      analytics.trackEvent(drawerEvent.VIEWED);
      sheet.current?.present();
    },
    close,
  }));

  // Keying by product starts the content afresh for another product, dropping the former draft and
  // typed email.
  return (
    <ScreenSheet
      ref={sheet}
      backgroundComponent={BottomSheetBackground}
      handleComponent={null}
      enableContentPanningGesture={false}
      enablePanDownToClose={false}
    >
      {product && <Content key={product.id} product={product} onClose={close} {...props} />}
    </ScreenSheet>
  );
}
