import { useAppSelector } from 'src/shared/store/hooks';
import { getIsSocialSignInAccountAlreadyExists } from '../../../store';
import { SignInSheet } from '../SignInSheet';
import { BottomSheetContent } from './BottomSheetContent';

/** The user of Google or Apple has a wallet that this sign-in doesn't open. */
export const AccountAlreadyExistBottomSheet = () => (
  <SignInSheet
    name="AccountAlreadyExistBottomSheet"
    isDue={useAppSelector(getIsSocialSignInAccountAlreadyExists)}
  >
    <BottomSheetContent />
  </SignInSheet>
);
