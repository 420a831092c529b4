import { useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

type Props = Omit<ScrollViewProps, 'bounces' | 'scrollEnabled' | 'onLayout' | 'onContentSizeChange'>;

/** The text of a popup scrolls only where it doesn't fit: a browser would keep the finger that swipes the popup down. */
export function PopupScrollView(props: Props) {
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <ScrollView
      {...props}
      bounces={false}
      scrollEnabled={contentHeight > height + ROUNDING}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_, newHeight) => setContentHeight(newHeight)}
    />
  );
}

const ROUNDING = 1;
