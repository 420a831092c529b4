/*
 * Draws a self-contained card for explanations: a frame, an optional background, a scrolling body
 * and a close button on top. It builds these from plain views, and the caller decides where the
 * card stands and what `close` does.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { CloseButton, Colors, rem } from 'src/shared/design';
import { sendScreen } from 'src/shared/testIds';

interface Props {
  close: () => void;
  background?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The card of the send flow's explanations. What doesn't fit on the screen scrolls. */
export function PopupCard({ close, background, contentStyle, children }: Props) {
  // On a frame 400 wide and 800 high the card is 400 less twice `rem(14)` wide and at most 704
  // high.
  const { width, height } = useFrameSize();
  return (
    <View style={[styles.card, { width: width - 2 * rem(14), maxHeight: height * 0.88 }]}>
      {background}
      <ScrollView bounces={false} contentContainerStyle={[styles.content, contentStyle]}>
        {children}
      </ScrollView>
      <View style={styles.close}>
        <CloseButton onPress={close} testID={sendScreen.closeButton} />
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the background to the rounded corners. The close button is absolute
 * and comes after the scroll view, so it lies over the content and doesn't scroll away.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: rem(20),
    borderColor: Colors.white10,
    backgroundColor: Colors.darkPurple,
    overflow: 'hidden',
  },
  content: { gap: rem(12), paddingHorizontal: rem(16), paddingVertical: rem(24) },
  close: { position: 'absolute', top: rem(10), end: 0 },
});
