import { createContext, use, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import type { PanGesture } from 'react-native-gesture-handler';
import { ScrollsFirst } from 'platform/scrollsFirst';

/** Moves the popup around, if it can be swiped away. */
export const PopupDrag = createContext<PanGesture | undefined>(undefined);

type Props = Omit<ScrollViewProps, 'bounces' | 'scrollEnabled' | 'onLayout' | 'onContentSizeChange'>;

/** The text of a popup scrolls only where it doesn't fit: otherwise it would keep the finger that swipes the popup down. */
export function PopupScrollView(props: Props) {
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const isScrollable = contentHeight > height + ROUNDING;
  return (
    <ScrollsFirst drag={use(PopupDrag)} isScrollable={isScrollable}>
      <ScrollView
        {...props}
        bounces={false}
        scrollEnabled={isScrollable}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_, newHeight) => setContentHeight(newHeight)}
      />
    </ScrollsFirst>
  );
}

const ROUNDING = 1;
