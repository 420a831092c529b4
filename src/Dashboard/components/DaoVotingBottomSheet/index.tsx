/*
 * Shows one of three bodies in a bottom sheet, picked by `state`: a loader, a failure with one
 * button, or a success that may offer sharing. The parent owns the state and passes a new value as
 * the request moves on; nothing here changes it. The closing buttons go through the handle of
 * MountedSheet, which is given the parent's `onClose`. SheetState wraps the sheet with the same
 * value, as the background is passed as a component and gets no props from here.
 */
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import failed from 'assets/images/polls/hand_error.webp';
import done from 'assets/images/polls/handshake.webp';
import pattern from 'assets/images/polls/sheet_pattern.webp';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { MountedSheet, type MountedSheetHandle } from 'src/shared/ui/BottomSheet/MountedSheet';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Loading as Loader } from 'src/shared/ui/Loading/Loading';
import { entrance } from 'src/shared/ui/motion';
import { BottomSheetBackground, SheetState } from './BottomSheetBackground';
import { DaoVotingBottomSheetState as State } from './state';
import { TwitterIcon } from './TwitterIcon';

interface Texts {
  title: ReactNode;
  heading: ReactNode;
}

interface Props {
  state: State;
  loading: Texts;
  error: Texts & { buttonText: ReactNode };
  /**
   * Without `shareButtonText` there is no share button, even if `onShare` is given.
   */
  success: Texts & { shareButtonText?: ReactNode; closeButtonText: ReactNode };
  onShare?: () => void;
  /** Called once, however the sheet was closed. While it loads, the user can't close it, only leave its screen. */
  onClose: () => void;
}

/** Tells how a vote, a reply or a questionnaire has gone. It opens as soon as it is there. */
export function DaoVotingBottomSheet({ state, loading, error, success, onShare, onClose }: Props) {
  const sheet = useRef<MountedSheetHandle>(null);
  // Asks the sheet to close instead of calling `onClose` directly, so that the parent hears of it
  // from one place, the sheet. The `?.` covers a press while no sheet is attached to the ref.
  const close = () => sheet.current?.close();
  // Sets both sheet flags together: loading makes the sheet firm and lets it be left with its
  // screen, and any other state lifts both at once.
  const isLoading = state === State.LOADING;
  return (
    <SheetState value={state}>
      <MountedSheet
        ref={sheet}
        isFirm={isLoading}
        isLeftWithScreen={isLoading}
        backgroundComponent={BottomSheetBackground}
        onClose={onClose}
      >
        {isLoading && <Loading {...loading} />}
        {state === State.ERROR && <Failure {...error} onClose={close} />}
        {state === State.SUCCESS && <Success {...success} onShare={onShare} onClose={close} />}
      </MountedSheet>
    </SheetState>
  );
}

/**
 * The pattern comes first and is positioned absolutely, so it lies behind the loader and the texts
 * and takes no room in the column. This body is given no way to close the sheet.
 */
const Loading = ({ title, heading }: Texts) => (
  <View style={[styles.content, styles.loading]}>
    <FastImage source={pattern} resizeMode="stretch" style={styles.pattern} />
    <Loader />
    <TextStyles.TitleL role="heading" style={styles.centred}>
      {title}
    </TextStyles.TitleL>
    <TextStyles.BodyL style={styles.centred}>{heading}</TextStyles.BodyL>
  </View>
);

/**
 * Replaces the loader within the sheet that is already open, hence an entrance of its own.
 */
const Failure = ({ title, heading, buttonText, onClose }: Props['error'] & { onClose: () => void }) => (
  <Animated.View style={[styles.content, entrance({ duration: 300 })]}>
    <FastImage source={failed} style={styles.picture} />
    <TextStyles.TitleL role="heading" style={styles.centred}>
      {title}
    </TextStyles.TitleL>
    <TextStyles.BodyM style={[styles.centred, styles.dim]}>{heading}</TextStyles.BodyM>
    <Button color={ButtonColor.SEMIWHITE} onPress={onClose} style={styles.button}>
      {buttonText}
    </Button>
  </Animated.View>
);

type SuccessProps = Props['success'] & Pick<Props, 'onShare' | 'onClose'>;

/**
 * Sharing leaves the sheet open; only the other button closes it. The `!!` turns an empty share
 * text into false, so that no bare string lands in the View, where React Native doesn't allow one.
 */
const Success = ({ title, heading, shareButtonText, closeButtonText, onShare, onClose }: SuccessProps) => (
  <View style={styles.content}>
    <FastImage source={done} style={styles.picture} />
    <TextStyles.TitleL role="heading" style={styles.centred}>
      {title}
    </TextStyles.TitleL>
    <TextStyles.BodyM style={styles.centred}>{heading}</TextStyles.BodyM>
    <View style={[styles.button, styles.buttons]}>
      {!!shareButtonText && (
        <Button color={ButtonColor.SEMIWHITE} icon={<TwitterIcon />} onPress={() => onShare?.()}>
          {shareButtonText}
        </Button>
      )}
      <Button onPress={onClose}>{closeButtonText}</Button>
    </View>
  </View>
);

/**
 * `loading` is applied after `content` and wins where they overlap: the loader's column has 48
 * above and 64 below, but keeps 16 at the sides.
 */
const styles = StyleSheet.create({
  content: { gap: rem(8), padding: rem(16), paddingTop: rem(24) },
  loading: { paddingTop: rem(48), paddingBottom: rem(64) },
  pattern: { position: 'absolute', start: 0, end: 0, bottom: 0, height: rem(220) },
  picture: { alignSelf: 'center', width: rem(200), height: rem(160) },
  centred: { textAlign: 'center' },
  dim: { color: Colors.white80 },
  button: { marginTop: rem(20) },
  buttons: { gap: rem(8) },
});
