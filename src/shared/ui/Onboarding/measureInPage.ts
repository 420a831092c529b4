import { ScrollView, View } from 'react-native';
import { measureLayout } from '../Highlighter';

/** Like `measureLayout`, but tells where the view stands when the page is scrolled to its top. */
export function measureInPage(
  page: ScrollView | null,
  ...[view, onMeasure]: Parameters<typeof measureLayout>
): void {
  // Scroll views have this method on every platform, but not in their type.
  const current = (page as { getInnerViewRef?(): View | null } | null)?.getInnerViewRef?.() ?? null;
  measureLayout({ current }, (content) =>
    measureLayout(view, (place) => onMeasure({ ...place, pageY: place.pageY - content.pageY })),
  );
}
