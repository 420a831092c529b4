/*
 * Presents a sheet for as long as trading is paused, with a picture behind texts that scroll. The
 * visible flag drives the sheet through an effect, while the button and a dismissal by gesture act
 * on the sheet itself. Both ways end in onDismiss, which reports to the caller only if the pause
 * still holds.
 */
import { BottomSheetScrollView, type BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import picture from 'assets/images/trade/trade_pause.webp';
import { Button, ButtonBorderRadius, ButtonColor, TextStyles, rem } from 'src/shared/design';
import { useLatest } from 'src/shared/hooks/useLatest';
import { tradeScreen } from 'src/shared/testIds';
import { BottomSheetBackgroundGradient } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundGradient';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Info } from './Info';
import { Warning } from './Warning';

const messages = {
  heading: {
    id: 'Portfolio.components.Trade.TradingPaused.BottomSheet.heading',
    defaultMessage: 'Trading Paused',
  },
  action: {
    id: 'Portfolio.components.Trade.TradingPaused.BottomSheet.action',
    defaultMessage: 'I understand',
  },
};

interface Props {
  visible: boolean;
  /** The user has put the sheet away. A pause that ends closes it too, and leaves the screen. */
  onClose: () => void;
}

/** Tells that trading is switched off, and what becomes of the user's funds. */
export function TradingPausedBottomSheet({ visible, onClose }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // The dismissal comes after a close has been asked for, and visible may have changed by then, so
  // the handler reads the latest value. False means that the end of the pause took the sheet away,
  // and onClose must not run; true means that the user did.
  const isPaused = useLatest(visible);
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => {
    if (!visible) return;
    // The handle is kept for the cleanup, because React may have cleared the ref by the time of an
    // unmount. That cleanup closes the sheet both when visible turns false and when the component
    // goes away.
    const shown = sheet.current;
    shown?.present();
    return () => shown?.close();
  }, [visible]);
  // Doesn't call onClose itself: the dismissal that follows does, and calling it here too would
  // report the same closing twice.
  const close = () => sheet.current?.close();

  return (
    <OverlaySheet
      ref={sheet}
      topInset={top}
      handleComponent={PictureRoom}
      backgroundComponent={Background}
      onDismiss={() => isPaused.current && onClose()}
    >
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(16) }]}
        testID={tradeScreen.tradingPausedBottomSheetCaption}
      >
        <TextStyles.TitleM
          role="heading"
          style={styles.heading}
          testID={tradeScreen.tradingPausedBottomSheetHeading}
        >
          <FormattedMessage {...messages.heading} />
        </TextStyles.TitleM>
        <Warning />
        <Info />
        <Button
          color={ButtonColor.WHITE}
          borderRadius={ButtonBorderRadius.ROUNDED_12}
          onPress={close}
          testID={tradeScreen.tradingPausedConfirmButton}
        >
          <FormattedMessage {...messages.action} />
        </Button>
      </BottomSheetScrollView>
    </OverlaySheet>
  );
}

/**
 * Keeps the texts, which scroll, below the picture. It takes the place of a handle: besides what scrolls, the library counts
 * nothing else into the sheet's height.
 */
const PictureRoom = () => <View style={styles.pictured} />;

/**
 * The picture belongs to the background, so it stays put while the texts scroll. The style comes
 * from the library and has to be passed on for the background to be laid out.
 */
const Background = ({ style }: BottomSheetBackgroundProps) => (
  <BottomSheetBackgroundGradient style={style} testID={tradeScreen.tradingPausedBottomSheetBackground}>
    <FastImage source={picture} aria-hidden style={styles.picture} />
  </BottomSheetBackgroundGradient>
);

/**
 * At a width of 375 the picture is 233 high and the room kept for it 190, so the sheet's content
 * starts 43 above the picture's lower edge. Ratios make this overlap grow with the width: at 750
 * it is 86.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 375 / 233 },
  // The texts begin where the picture's light fades.
  pictured: { width: '100%', aspectRatio: 375 / 190 },
  content: { gap: rem(14), paddingHorizontal: rem(16) },
  heading: { textAlign: 'center' },
});
