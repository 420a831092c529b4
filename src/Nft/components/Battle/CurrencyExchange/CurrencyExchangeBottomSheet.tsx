/*
 * Opens a sheet when the exchange leaves INIT, closes it when the state is back there, and shows
 * progress, success or failure in between. The caller owns the state: the buttons only call
 * onClose or onRetry, and the sheet goes once the caller has set INIT again. What is drawn comes
 * from a copy of the state, which INIT never overwrites.
 */
import { BottomSheetView, type BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import defaultBackground from 'assets/images/rewards/default_background.webp';
import successBackground from 'assets/images/success_background.webp';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { rem } from 'src/shared/design';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { FirmBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { PictureBackground } from 'src/shared/ui/BottomSheet/PictureBackground';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { NavigationBarSize, RightButtonType } from 'src/shared/ui/NavigationBar/types';
import { ErrorTypes, getNearErrorMessage, getNearErrorType } from 'src/utils/nearErrorHelpers';
import { CurrencyExchangeStatus, type CurrencyExchangeState } from '../../../hooks/useCurrencyExchangeCoins';
import { Error } from './Error';
import { Progress } from './Progress';
import { Successful } from './Successful';

const messages = {
  title: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeBottomSheet.title',
    defaultMessage: 'Exchange',
  },
  errorTitle: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeBottomSheet.errorTitle',
    defaultMessage: 'Something went wrong...',
  },
};

const { INIT, PROGRESS, SUCCESS, ERROR } = CurrencyExchangeStatus;

/**
 * Both backgrounds are declared outside the component so that they stay the same component types.
 * Made during a render, they would be new types each time, and React would mount the picture
 * afresh.
 */
const DefaultBackground = ({ style }: BottomSheetBackgroundProps) => (
  <PictureBackground source={defaultBackground} style={style} />
);
const SuccessBackground = ({ style }: BottomSheetBackgroundProps) => (
  <PictureBackground source={successBackground} style={style} />
);

interface Props {
  state: CurrencyExchangeState;
  onClose: () => void;
  onRetry: () => void;
}

/** Says how an exchange stands. It covers the screen until the exchange has ended and the user has seen how. */
export function CurrencyExchangeBottomSheet({ state, onClose, onRetry }: Props) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const isOpen = state.status !== INIT;
  // While the sheet slides away, it keeps what it has said.
  const [shown, setShown] = useState(state);
  // Setting state while rendering is fine here because the condition is false as soon as the copy
  // has caught up, so it can't loop. If SUCCESS is followed by INIT, isOpen is false, the copy
  // stays at SUCCESS, and the sheet doesn't go blank on its way out.
  if (isOpen && state !== shown) setShown(state);
  const { status, error } = shown;

  // Only isOpen matters here, so a step from PROGRESS to SUCCESS changes the content without
  // closing the sheet and presenting it again. The handle is kept in a variable because React has
  // already cleared the ref when this cleanup runs on unmount.
  useEffect(() => {
    if (!isOpen) return;
    const opened = sheet.current;
    opened?.present();
    return () => opened?.close();
  }, [isOpen]);

  // Only a failure loosens the sheet and puts a close button into the bar. During PROGRESS the
  // content offers no way out, and after SUCCESS it is the button in Successful that calls
  // onClose.
  return (
    <OverlaySheet
      ref={sheet}
      isFirm={status !== ERROR}
      onLeave={onClose}
      enableContentPanningGesture={false}
      enableHandlePanningGesture={false}
      handleComponent={null}
      backdropComponent={FirmBackdrop}
      backgroundComponent={status === SUCCESS ? SuccessBackground : DefaultBackground}
    >
      <BottomSheetView style={[styles.content, { paddingBottom: bottom }]}>
        {status === SUCCESS && (
          <Animation source={lazyAnimations.successTick} autoPlay fit="cover" style={styles.celebration} />
        )}
        <NavigationBar
          ignoreSafeArea
          size={NavigationBarSize.SMALL}
          title={formatMessage(messages.title)}
          rightButtonType={status === ERROR ? RightButtonType.CLOSE : undefined}
          onRightButtonPress={onClose}
        />
        {status === PROGRESS && <Progress />}
        {status === SUCCESS && <Successful onClosePress={onClose} />}
        {status === ERROR && <Failure error={error} onRetry={onRetry} />}
      </BottomSheetView>
    </OverlaySheet>
  );
}

/** What the chain has said is told, and not tried again. */
function Failure({ error, onRetry }: { error: unknown; onRetry: () => void }) {
  const { lackOfNearFaqLink } = useInternalLinks();
  const message = getNearErrorMessage(error);
  if (!message) return <Error title={messages.errorTitle} onRetry={onRetry} />;
  // An error with a message of its own gets no retry; one without has already returned above with
  // the general title and a retry. The message opens the help page only if a link is set and the
  // error is NotEnoughNear.
  const hasHelp = lackOfNearFaqLink && getNearErrorType(error) === ErrorTypes.NotEnoughNear;
  return (
    <Error message={message} onMessagePress={hasHelp ? () => void openUrl(lackOfNearFaqLink) : undefined} />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: rem(12) },
  celebration: {
    position: 'absolute',
    top: '-20%',
    width: '100%',
    height: '100%',
    pointerEvents: 'none',
  },
});
