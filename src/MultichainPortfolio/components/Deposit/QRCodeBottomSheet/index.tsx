/*
 * Wraps the QR code's content in a detached sheet without a handle. The ref is split off for the
 * sheet, so the caller can control it, and the other props go on to the content.
 */
import type { Ref } from 'react';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import type { AddressProps } from '../ActiveAddresses/ActiveAddress';
import { BottomSheetBackground } from '../BottomSheetBackground';
import { BottomSheetContent } from './BottomSheetContent';

export const QRCodeBottomSheet = ({ ref, ...address }: AddressProps & { ref: Ref<SheetHandle> }) => (
  <OverlaySheet ref={ref} detached handleComponent={null} backgroundComponent={BottomSheetBackground}>
    <BottomSheetContent {...address} />
  </OverlaySheet>
);
