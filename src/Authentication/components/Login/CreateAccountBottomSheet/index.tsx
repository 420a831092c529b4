import type { Ref } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import { getIsSocialSignInConfirming } from '../../../store';
import { SignInSheet, type SheetHandle } from '../SignInSheet';
import { BottomSheetContent } from './BottomSheetContent';

/** What the user confirms before a wallet is made. */
export const CreateAccountBottomSheet = ({ ref }: { ref?: Ref<SheetHandle> }) => (
  <SignInSheet ref={ref} isDue={useAppSelector(getIsSocialSignInConfirming)}>
    <BottomSheetContent />
  </SignInSheet>
);
