import { NavigationContext } from '@react-navigation/native';
import {
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentType,
  type Ref,
} from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from 'src/shared/design/Colors';
import { isWindowOpen, useOpenSheet } from 'src/shared/navigation/openSheets';
import { ownDirection } from '../leftToRight';
import { useIsLocked } from '../ScreenLock/lockState';
import { PopupDrag } from './PopupScrollView';
import { usePopupMotion } from './usePopupMotion';

export interface PopupHandle {
  present(): void;
  close(): void;
}

export interface PopupBodyProps {
  close: () => void;
}

interface Props<BodyProps> {
  component: ComponentType<BodyProps>;
  /** Given to the body, which also gets `close`. */
  forwardProps?: Omit<BodyProps, keyof PopupBodyProps>;
  /** In the middle of the screen unless told otherwise. */
  position?: 'bottom';
  swipeToClose?: boolean;
  tapBackgroundToClose?: boolean;
  /** Opens by itself, after `presentationDelay` milliseconds. */
  autoPresent?: boolean;
  presentationDelay?: number;
  onClose?: () => void;
  ref?: Ref<PopupHandle>;
}

// Lets the screen that mounts the popup settle first.
const SETTLING_TIME = 50;

/** Shows one popup over the whole app, in a window of its own. */
export function PopupPresenter<BodyProps extends object>({
  component,
  forwardProps,
  position,
  swipeToClose = false,
  tapBackgroundToClose = false,
  autoPresent = false,
  presentationDelay = 0,
  onClose,
  ref,
}: Props<BodyProps>) {
  const [isShown, setShown] = useState(false);
  const [isPresented, setPresented] = useState(false);
  const [bodyHeight, setBodyHeight] = useState<number>();
  const isLocked = useIsLocked();
  const insets = useSafeAreaInsets();

  const isOver = useRef(false);
  const hide = () => {
    if (isOver.current) return;
    isOver.current = true;
    setPresented(false);
    setShown(false);
    onClose?.();
    noteClosed();
  };
  const { enter, leave, vanish, drag, tap, bodyStyle, backdropStyle } = usePopupMotion({
    bodyHeight,
    onClosed: hide,
  });

  const isDismissable = swipeToClose || tapBackgroundToClose;
  const { noteOpened, noteClosed } = useOpenSheet({
    hasOwnWindow: true,
    isFirm: !isDismissable,
    // `onClose` comes at once: what it leads to must not follow what has put the popup away.
    close() {
      vanish();
      hide();
    },
  });

  const present = () => {
    isOver.current = false;
    noteOpened();
    setShown(true);
  };
  const close = () => {
    if (isPresented) leave();
    else if (isShown) hide();
  };
  useImperativeHandle(ref, () => ({ present, close }));

  const mustWait = useEffectEvent(() => !isShown && isWindowOpen());
  const presentItself = useEffectEvent(present);
  const screen = use(NavigationContext);
  useEffect(() => {
    if (!autoPresent) return;
    let isHeldBack = false;
    const open = () => {
      // The user may have left its screen since, and would meet it on another.
      isHeldBack = screen?.isFocused() === false;
      if (isHeldBack) return;
      if (mustWait()) timer = setTimeout(open, SETTLING_TIME);
      else presentItself();
    };
    let timer = setTimeout(open, presentationDelay + SETTLING_TIME);
    const stopListening = screen?.addListener('focus', () => isHeldBack && open());
    return () => {
      clearTimeout(timer);
      stopListening?.();
    };
  }, [autoPresent, presentationDelay, screen]);

  const start = useEffectEvent(() => {
    setPresented(true);
    enter();
  });
  const isReady = isShown && bodyHeight !== undefined;
  useEffect(() => {
    if (isReady) start();
  }, [isReady]);

  const Body = component as unknown as ComponentType<PopupBodyProps>;
  const content = (
    <View style={styles.fill}>
      <GestureDetector gesture={tap.enabled(tapBackgroundToClose && isPresented)}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyle]} />
      </GestureDetector>
      <View
        style={[styles.area, position === 'bottom' && [styles.atBottom, { paddingBottom: insets.bottom }]]}
      >
        <Animated.View
          pointerEvents="box-none"
          style={[styles.body, bodyStyle]}
          onLayout={({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height)}
        >
          <Body {...forwardProps} close={close} />
        </Animated.View>
      </View>
    </View>
  );
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      // The window would lie above the screen lock too.
      visible={isShown && !isLocked}
      onRequestClose={isDismissable ? close : undefined}
    >
      <GestureHandlerRootView style={[styles.fill, ownDirection]}>
        {/* In a browser even a disabled drag holds on to the pointer, so that a press can't slide off its button. */}
        {swipeToClose ? (
          <PopupDrag value={drag}>
            <GestureDetector gesture={drag.enabled(isPresented)}>{content}</GestureDetector>
          </PopupDrag>
        ) : (
          content
        )}
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { backgroundColor: Colors.darkPurple80 },
  area: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  atBottom: { justifyContent: 'flex-end' },
  body: { alignItems: 'center' },
});
