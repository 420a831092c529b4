import type { View } from 'react-native';
import { NAV_BAR_HEIGHT } from 'libs/design-kit/NavigationBar/navBarHeight';
import { getFrameSize, measureInFrame } from 'platform/frame';

export interface Highlight {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Measurement {
  pageX: number;
  pageY: number;
  width: number;
  height: number;
}

export interface MeasurableRef {
  readonly current: Pick<View, 'measureInWindow'> | null;
}

/** Calls back with the view's place in the app's frame, unless the view isn't drawn. */
export function measureLayout(ref: MeasurableRef, onMeasure: (measurement: Measurement) => void): void {
  if (!ref.current) return;
  measureInFrame(ref.current, (pageX, pageY, width, height) => {
    if (width > 0 || height > 0) onMeasure({ pageX, pageY, width, height });
  });
}

/** How far a list has to scroll to bring a view into the upper part of the screen. */
export function getScrollOffsetFor(pageY: number): number {
  const threshold = 0.3 * getFrameSize().height;
  return pageY > threshold ? pageY - threshold + NAV_BAR_HEIGHT : 0;
}

/** Where to scroll for a view, and where its spotlight stands then. */
export function getOnboardingFrameWith(
  { pageX, pageY, width, height }: Measurement,
  vMargin = 0,
  hMargin = 0,
) {
  const offset = getScrollOffsetFor(pageY);
  const rect: Highlight = {
    x: pageX - hMargin,
    y: pageY - offset - vMargin,
    width: width + 2 * hMargin,
    height: height + 2 * vMargin,
  };
  return { offset, rect };
}
