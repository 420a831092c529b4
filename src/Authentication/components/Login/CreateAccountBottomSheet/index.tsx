import type { RefObject } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { getIsSocialSignInConfirming } from '../../../store';
import { SignInSheet } from '../SignInSheet';
import { BottomSheetContent } from './BottomSheetContent';

/** What the user confirms before a wallet is made. */
export const CreateAccountBottomSheet = ({ ref }: { ref?: RefObject<SheetHandle | null> }) => (
  <SignInSheet ref={ref} isDue={useAppSelector(getIsSocialSignInConfirming)}>
    <BottomSheetContent />
  </SignInSheet>
);
