/*
 * Opens a confirmation sheet when a flag in the store says that it is due. The flag drives an
 * effect that presents the sheet, marks the account as connected and reads the account again;
 * showing or dismissing the sheet clears the flag.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { appApi } from 'src/shared/api/appApi';
import { readAfterChange } from 'src/shared/api/fresh';
import { getShowRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { accountActions } from 'src/shared/store/account/accountSlice';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { Background } from './Background';
import { Content } from './Content';

/** Confirms what the companion app's link has told, and lets the screens switch over at once. */
export function RavovozodConnectBottomSheet() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(getShowRavovozodConnected);
  const sheet = useRef<SheetHandle>(null);

  // The mark is set before the account is read, so the screens need not wait for the answer.
  // Clearing the flag runs this effect once more, and it then returns at once.
  useEffect(() => {
    if (!isDue) return;
    sheet.current?.present();
    dispatch(accountActions.setRavovozodConnected());
    void dispatch(readAfterChange(appApi.endpoints.getAccount, undefined));
  }, [dispatch, isDue]);

  // Index 0 means that the sheet has reached its first snap point.
  const noteShown = () => void dispatch(accountActions.updateShowRavovozodConnected(false));

  return (
    <OverlaySheet
      ref={sheet}
      detached
      backgroundComponent={Background}
      onChange={(index) => index === 0 && noteShown()}
      // The sheet may be closed on its way up.
      onDismiss={noteShown}
    >
      <BottomSheetView>
        <Content onClose={() => sheet.current?.close()} />
      </BottomSheetView>
    </OverlaySheet>
  );
}
