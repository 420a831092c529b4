import { useRef, useState, type RefObject } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useIsMounted } from 'src/shared/hooks/useIsMounted';
import { useMountedSheet } from 'src/shared/navigation/openSheets';
import { useOwnRun } from 'src/shared/relayer/useOwnRun';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { BottomSheetBackgroundGradient } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundGradient';
import { useSuccessAhead } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundSuccess';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import type { Transfer } from './components/Transaction';
import { DefaultState } from './states/Default';
import { SuccessState, messages } from './states/Success';

const FULL_HEIGHT = ['100%'];

interface Props {
  /** Its `present()` opens the summary. */
  modalRef: RefObject<SheetHandle | null>;
  transfer: Transfer;
  /** The user has seen that the transfer is on its way. */
  onLeave: () => void;
}

/** Shows a transfer for the last time before it is sent, and then that it was. */
export function SummaryBottomSheet({ modalRef, ...content }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <OverlaySheet
      ref={modalRef}
      snapPoints={FULL_HEIGHT}
      topInset={top}
      enableDynamicSizing={false}
      enablePanDownToClose={false}
      handleComponent={null}
      backgroundComponent={BottomSheetBackgroundGradient}
    >
      <BottomSheetContent {...content} onClose={() => modalRef.current?.close()} />
    </OverlaySheet>
  );
}

function BottomSheetContent({
  transfer: latest,
  onLeave,
  onClose,
}: Omit<Props, 'modalRef'> & { onClose: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useIntl();
  const toast = useToast();
  const isMounted = useIsMounted();
  // What the user has come to confirm, whatever the screen below makes of it.
  const [transfer] = useState(latest);
  const [isSubmitted, setSubmitted] = useState(false);
  const isClosing = useRef(false);

  const close = () => {
    isClosing.current = true;
    onClose();
  };
  // The amount below would invite to send it again.
  useMountedSheet({ close: isSubmitted ? onLeave : close });
  const { isPaying, follow } = useOwnRun();
  // A link that comes now waits until the result has been closed too. The summary itself can be closed at any time.
  useMountedSheet({ isFirm: isPaying });
  useSuccessAhead(isPaying);

  const succeed = () => {
    if (isMounted.current && !isClosing.current) setSubmitted(true);
    else toast.show(ToastFabric.success(formatMessage(messages.title)));
  };

  // When a transfer fails, another summary may be open.
  const fail = () => {
    if (isMounted.current) close();
  };

  return (
    <View style={[styles.content, { paddingBottom: bottom + rem(12) }]}>
      {isSubmitted ? (
        <SuccessState transfer={transfer} onLeave={onLeave} />
      ) : (
        <DefaultState
          transfer={transfer}
          onClose={close}
          onSuccess={succeed}
          onFailure={fail}
          follow={follow}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    paddingTop: rem(12),
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    overflow: 'hidden',
  },
});
