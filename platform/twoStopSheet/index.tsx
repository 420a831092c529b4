// The sheet is the end of a scrolling box that snaps, so the browser moves it by itself, beside the app's scripts.
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { toElement } from '../toElement';
import { operateSheet } from './operateSheet';
import type { TwoStopSheet as Sheet, TwoStopSheetHandle } from './types';

/**
 * The track holds an empty box and then a sheet as high as the track itself, so its scroll range
 * equals the height of the box. In a track 800 high with a restingHeight of 300 the box takes 500:
 * scrolled to 0 the lowest 300 show the sheet, scrolled to 500 the sheet fills the track.
 */
export const TwoStopSheet: Sheet = ({
  ref,
  restingHeight,
  background: Background,
  style,
  contentStyle,
  children,
}) => {
  const track = useRef<View>(null);
  const list = useRef<View>(null);
  const handle = useRef<TwoStopSheetHandle>(undefined);
  // Looks the handle up at each call, because operateSheet makes it only in the effect below. A
  // reset before that does nothing.
  useImperativeHandle(ref, () => ({ reset: () => handle.current?.reset() }), []);
  useEffect(() => {
    const listening = new AbortController();
    const elements = { track: toElement(track.current), list: toElement(list.current) };
    handle.current = operateSheet(elements, listening.signal);
    // Aborting takes off the listeners that operateSheet has added with this signal.
    return () => listening.abort();
  }, []);

  // The cast gets a CSS calc() past React Native's style types.
  const above = { height: `calc(100% - ${restingHeight}px)` } as object;
  return (
    <View ref={track} style={[styles.scrolling, styles.track]}>
      <View style={[styles.above, above]} />
      <View style={styles.sheet}>
        <Background style={StyleSheet.absoluteFill} />
        <View ref={list} style={[styles.scrolling, style]}>
          <View style={contentStyle}>{children}</View>
        </View>
      </View>
    </View>
  );
};

/**
 * `track` comes after `scrolling` in the style list and so overrides its hidden overflow. The list
 * has no such override: it stays locked until operateSheet sets overflowY on the element.
 */
const styles = StyleSheet.create({
  scrolling: {
    flex: 1,
    overflowX: 'hidden',
    overflowY: 'hidden',
    scrollbarWidth: 'none',
    // Moves to the side are left to the views around.
    touchAction: 'pan-y',
  },
  track: {
    overflowY: 'auto',
    overscrollBehaviorY: 'none',
    scrollSnapType: 'y mandatory',
    willChange: 'scroll-position',
  },
  above: { scrollSnapAlign: 'start', touchAction: 'none' },
  sheet: { height: '100%', scrollSnapAlign: 'start' },
} as object as Record<'scrolling' | 'track' | 'above' | 'sheet', ViewStyle>);
