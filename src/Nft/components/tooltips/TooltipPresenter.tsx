import { Portal } from '@gorhom/portal';
import { useIsFocused } from '@react-navigation/native';
import {
  cloneElement,
  useCallback,
  useEffect,
  useRef,
  useState,
  type ComponentType,
  type ReactElement,
  type RefObject,
} from 'react';
import { Pressable, StyleSheet, View, type ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useFrameSize } from 'platform/frame';
import { Colors, rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { getScrollOffsetFor } from 'src/shared/ui/Highlighter/frames';
import { leftToRight, ownDirection } from 'src/shared/ui/leftToRight';
import { measureInPage, measureLayout } from 'src/shared/ui/measure';
import { entrance } from 'src/shared/ui/motion';
import { isEqual } from 'src/utils/isEqual';
import { TooltipType } from '../../store/nftGameSlice';
import type { TipPlace } from './Tip';

export interface TipProps extends TipPlace {
  onButtonPress?: () => void;
}

interface TooltipSpec {
  type: TooltipType;
  render: (props: TipProps) => ReactElement;
}

/** Which bubble an anchor gets for a type, and what the bubble needs beyond its place. */
export function tooltipSpec<Props extends object>(
  type: TooltipType,
  Bubble: ComponentType<TipProps & Props>,
  forwardProps?: Props,
): TooltipSpec {
  return { type, render: (props) => <Bubble {...(forwardProps as Props)} {...props} /> };
}

interface Props<AnchorProps> {
  /** Shown at the moment. */
  tooltip: TooltipType;
  tooltipSpecs: TooltipSpec[];
  /** A tap beside the bubble. */
  onClose: () => void;
  /** The bubble's cross, if it does something else. Null: there is none. */
  onButtonPress?: (() => void) | null;
  /** What the anchor's copy gets in place of its own props. */
  targetProps?: Partial<AnchorProps>;
  /** What scrolls the anchor. It is scrolled into view first. */
  scrollRef?: RefObject<ScrollView | null>;
  children: ReactElement<AnchorProps>;
  style?: StyleProp<ViewStyle>;
}

interface Rectangle {
  left: number;
  top: number;
  width: number;
  height: number;
}

const GAP = 6;
/** Between the scroll's start and its end. */
const SCROLLING_TIME = 500;
/** A screen that still slides in has moved its anchors between two looks that lie so far apart. */
const LOOK_INTERVAL = 100;
/** An anchor that never stands still gets its tooltip all the same. */
const MOST_LOOKS = 10;

/**
 * Dims the app around its child, the anchor, while one of the anchor's tooltips is due. A live copy of the anchor lies
 * over the dimming, beside the bubble that explains it.
 */
export function TooltipPresenter<AnchorProps extends object>({
  tooltip,
  tooltipSpecs,
  onClose,
  onButtonPress = onClose,
  targetProps,
  scrollRef,
  children,
  style,
}: Props<AnchorProps>) {
  const anchor = useRef<View>(null);
  const [place, setPlace] = useState<Rectangle>();
  // Another screen may open at any time, and the dimming covers that too.
  const isFocused = useIsFocused();
  const frame = useFrameSize();
  const spec = tooltipSpecs.find(({ type }) => type === tooltip);
  const isActive = isFocused && spec !== undefined;

  const measure = useCallback(
    (onMeasure: (found: Rectangle) => void) =>
      measureLayout(anchor, ({ pageX: left, pageY: top, ...size }) => onMeasure({ left, top, ...size })),
    [],
  );

  useEffect(() => {
    if (!isActive) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const showOnceStill = (look = 1, last?: Rectangle) =>
      measure((found) => {
        if (isOver) return;
        if (isEqual(found, last) || look === MOST_LOOKS) setPlace(found);
        else timer = setTimeout(() => showOnceStill(look + 1, found), LOOK_INTERVAL);
      });
    const page = scrollRef?.current;
    if (page) {
      measureInPage(page, anchor, ({ pageY }) => {
        const offset = getScrollOffsetFor(pageY);
        page.scrollTo({ y: offset });
        timer = setTimeout(() => showOnceStill(), offset > 0 ? SCROLLING_TIME : 0);
      });
    } else {
      showOnceStill();
    }
    return () => {
      isOver = true;
      clearTimeout(timer);
      setPlace(undefined);
    };
  }, [frame, isActive, measure, scrollRef]);

  useBackPress(isActive && place !== undefined, onClose);

  return (
    <>
      <View
        ref={anchor}
        collapsable={false}
        onLayout={isActive && !scrollRef ? () => measure(setPlace) : undefined}
        style={style}
      >
        {children}
      </View>
      {isActive && place && (
        <Portal hostName="Root">
          <Animated.View role="dialog" style={[styles.cover, entrance()]}>
            <Pressable
              accessible={false}
              onPress={onClose}
              style={StyleSheet.absoluteFill}
              testID="tooltipBackdrop"
            />
            {spec.render({ ...getTipPlace(place, frame), onButtonPress: onButtonPress ?? undefined })}
            <View
              style={[
                styles.copy,
                leftToRight,
                { transform: [{ translateX: place.left }, { translateY: place.top }] },
              ]}
            >
              <View style={[{ width: place.width, height: place.height }, ownDirection]}>
                {cloneElement(children, targetProps)}
              </View>
            </View>
          </Animated.View>
        </Portal>
      )}
    </>
  );
}

/** On the side of the anchor that has more room. */
function getTipPlace(
  { left, top, width, height }: Rectangle,
  frame: { width: number; height: number },
): TipPlace {
  const margin = rem(16);
  const bottom = top + height;
  const isAbove = top > frame.height - bottom;
  return {
    arrowOffset: (left + width / 2 - margin) / (frame.width - 2 * margin),
    arrowPosition: isAbove ? 'bottom' : 'top',
    place: isAbove
      ? { bottom: frame.height - top + rem(GAP), maxHeight: top - 2 * margin }
      : { top: bottom + rem(GAP), maxHeight: frame.height - bottom - 2 * margin },
  };
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.darkPurple80 },
  // Places are measured from the left in every language.
  copy: { position: 'absolute', top: 0, left: 0, pointerEvents: 'box-none' },
});
