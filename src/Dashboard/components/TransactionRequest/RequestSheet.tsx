import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Fragment, useEffect, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetBackground } from 'src/shared/ui/BottomSheet/BottomSheetBackground';
import { FirmBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';

export interface RequestSheetControls {
  isRunning: boolean;
  /** Asked before anything is signed. After a no nothing may be: the request was closed or replaced since the swipe. */
  begin: () => boolean;
  /** Nothing has come of it: the user may try again, or close the request. */
  end: () => void;
  close: () => void;
}

interface Props<Request> {
  /** The newest one. The same object is the same request. */
  request?: Request;
  /** The sheet closes over this one: its owner forgets it. */
  onClosed: (request: Request) => void;
  children: (request: Request, controls: RequestSheetControls) => ReactNode;
}

interface State<Request> {
  /** The request in the sheet, until that has slid out. */
  shown?: Request;
  /** How many requests were shown so far. */
  count: number;
  openings: number;
}

/**
 * Shows what web apps ask for, one request at a time. A newer one takes the place of the shown one, with a swipe of its
 * own; while one is being signed it waits, and shows afterwards.
 */
export function RequestSheet<Request extends object>({ request, onClosed, children }: Props<Request>) {
  const { top } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const [{ shown, count, openings }, setState] = useState<State<Request>>({ count: 0, openings: 0 });
  const [isRunning, setRunning] = useState(false);
  const [isClosing, setClosing] = useState(false);
  if (request && request !== shown && !isRunning && !isClosing) {
    setState({ shown: request, count: count + 1, openings: shown ? openings : openings + 1 });
  }

  useEffect(() => {
    if (openings > 0) sheet.current?.present();
  }, [openings]);

  /** The request that the user can approve at this moment. */
  const open = useRef<Request>(undefined);
  useLayoutEffect(() => {
    open.current = shown;
    return () => void (open.current = undefined);
  }, [shown]);

  /** Its owner has been told. No state: `onDismiss` may run as it was drawn before the closing began. */
  const closed = useRef<Request>(undefined);

  const begin = () => {
    const isOpen = shown !== undefined && open.current === shown;
    if (isOpen) setRunning(true);
    return isOpen;
  };
  const close = () => {
    if (!shown || open.current !== shown) return;
    open.current = undefined;
    closed.current = shown;
    setClosing(true);
    // The owner is told now: what comes while the sheet slides out is the next request.
    onClosed(shown);
    sheet.current?.close();
  };
  const onDismiss = () => {
    if (shown && closed.current !== shown) onClosed(shown);
    setState({ count, openings });
    setRunning(false);
    setClosing(false);
  };

  return (
    <OverlaySheet
      ref={sheet}
      isFirm={isRunning}
      onLeave={close}
      enablePanDownToClose={false}
      detached
      topInset={top}
      handleComponent={null}
      backdropComponent={FirmBackdrop}
      backgroundComponent={BottomSheetBackground}
      onDismiss={onDismiss}
    >
      <BottomSheetScrollView bounces={false} showsVerticalScrollIndicator={false}>
        {shown && (
          <Fragment key={count}>
            {children(shown, { isRunning, begin, end: () => setRunning(false), close })}
          </Fragment>
        )}
      </BottomSheetScrollView>
    </OverlaySheet>
  );
}
