/*
 * Holds one notice at a time and slides it in and out with a style transition. The owner of the
 * ref calls `show`, which picks a component from `contents`, stores its element and sets a timer;
 * that timer or the owner then calls `hide`. Hiding changes `isShown` alone, so the content stays
 * mounted while the band slides back, until another `show` replaces it.
 */
import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentType,
  type ReactNode,
  type Ref,
} from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { movedOften } from 'platform/motion';
import { rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { DiscountApplied } from './DiscountApplied';
import { Error } from './Error';
import { GasFeeSurge } from './GasFeeSurge';
import { PendingTransaction } from './PendingTransaction';
import { ToastDuration, ToastType, type ToastHandle, type ToastOptions } from './types';
import { WorkInBackground } from './WorkInBackground';

/**
 * The `Record` makes a new `ToastType` a compile error until it has a component here. Each
 * component gets the whole options and takes what it needs.
 */
const contents: Record<ToastType, ComponentType<ToastOptions>> = {
  [ToastType.DISCOUNT_APPLIED]: DiscountApplied,
  [ToastType.PENDING_TRANSACTION]: PendingTransaction,
  [ToastType.WORK_IN_BACKGROUND]: WorkInBackground,
  [ToastType.GAS_FEE_SURGE]: GasFeeSurge,
  [ToastType.ERROR]: Error,
};

const SLIDING_TIME = 300;
/** How much of the band stays over the card. */
const OVERLAP = rem(10);

const sliding: CSSStyle<ViewStyle> = {
  transitionProperty: ['transform', 'opacity'],
  transitionDuration: SLIDING_TIME,
  transitionTimingFunction: 'ease-in-out',
};

/** The notice band of the fee widget. It slides out of the top edge of the widget's card. */
export function Toast({ ref }: { ref: Ref<ToastHandle> }) {
  const [notice, setNotice] = useState<{ type: ToastType; content: ReactNode }>();
  const [isShown, setShown] = useState(false);
  const [{ height }, onLayout] = useOnLayout();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this a timer could still call `hide` after the widget is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const hide = () => {
    clearTimeout(timer.current);
    setShown(false);
  };
  const show = (type: ToastType, options: ToastOptions = {}) => {
    // The former notice's timer would hide this one too early: with a second `show` after 2000 ms,
    // it would strike 1300 ms later.
    clearTimeout(timer.current);
    const Content = contents[type];
    setNotice({ type, content: <Content {...options} /> });
    setShown(true);
    const { duration = ToastDuration.QUICK } = options;
    // The time starts with the slide, which is therefore added: `QUICK` gives 300 + 3000 = 3300
    // ms. `INFINITE` sets no timer, so only `hide` or another `show` ends the notice.
    if (duration !== ToastDuration.INFINITE) timer.current = setTimeout(hide, SLIDING_TIME + duration);
  };
  const type = notice?.type;
  // There is no dependency list, so the handle is made anew with each render and its `type` is the
  // current one.
  useImperativeHandle(ref, () => ({ type, show, hide }));

  // At rest the band lies transparent behind its `top` of `OVERLAP`. With a height of 40 and an
  // overlap of 10, it moves from 10..50 to -30..10, which leaves its last 10 over the card.
  const slide = { transform: [{ translateY: isShown ? -height : 0 }], opacity: Number(isShown) };
  return (
    <Animated.View style={[styles.band, movedOften, sliding, slide]} aria-hidden={!isShown} role="status">
      <View style={styles.content} onLayout={onLayout}>
        {notice?.content}
      </View>
    </Animated.View>
  );
}

/**
 * `pointerEvents: 'none'` lets touches through to the card, which the band covers even while it is
 * transparent.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: OVERLAP, start: 0, end: 0, pointerEvents: 'none' },
  content: {
    marginHorizontal: rem(32),
    borderTopLeftRadius: rem(12),
    borderTopRightRadius: rem(12),
    overflow: 'hidden',
  },
});
