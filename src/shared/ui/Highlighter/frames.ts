import { NAV_BAR_HEIGHT } from 'libs/design-kit/NavigationBar/navBarHeight';
import { getFrameSize } from 'platform/frame';
import type { Measurement } from '../measure';

export interface Highlight {
  x: number;
  y: number;
  width: number;
  height: number;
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
