import type { ScrollView, View } from 'react-native';
import { measureInFrame } from 'platform/frame';

export interface Measurement {
  pageX: number;
  pageY: number;
  width: number;
  height: number;
}

export interface MeasurableRef {
  readonly current: Pick<View, 'measureInWindow'> | null;
}

type OnMeasure = (measurement: Measurement) => void;

/** Calls back with the view's place in the app's frame, unless the view isn't drawn. */
export function measureLayout(view: MeasurableRef, onMeasure: OnMeasure): void {
  if (!view.current) return;
  measureInFrame(view.current, (pageX, pageY, width, height) => {
    if (width > 0 || height > 0) onMeasure({ pageX, pageY, width, height });
  });
}

/** Like `measureLayout`, but tells where the view stands when the page is scrolled to its top. */
export function measureInPage(page: ScrollView | null, view: MeasurableRef, onMeasure: OnMeasure): void {
  // Scroll views have this method on every platform, but not in their type.
  const current = (page as { getInnerViewRef?(): View | null } | null)?.getInnerViewRef?.() ?? null;
  measureLayout({ current }, (content) =>
    measureLayout(view, (place) => onMeasure({ ...place, pageY: place.pageY - content.pageY })),
  );
}
