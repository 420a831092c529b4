/*
 * Lays the send flow's explanations into the shared `PopupCard`, with an optional background
 * behind a scrolling body.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { rem } from 'src/shared/design';
import { PopupCard } from 'src/shared/ui/PopupPresenter/PopupCard';
import { PopupScrollView } from 'src/shared/ui/PopupPresenter/PopupScrollView';

interface Props {
  close: () => void;
  background?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The card of the send flow's explanations. What doesn't fit on the screen scrolls. */
export function InfoCard({ close, background, contentStyle, children }: Props) {
  // The card leaves 14 design units free at either side and takes at most 88% of the height: 704
  // of a frame of 800. The background stands outside the scroll view, so it stays put while the
  // text moves.
  const { width, height } = useFrameSize();
  return (
    <PopupCard onClose={close} style={{ width: width - 2 * rem(14), maxHeight: height * 0.88 }}>
      {background}
      <PopupScrollView contentContainerStyle={[styles.content, contentStyle]}>{children}</PopupScrollView>
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  content: { gap: rem(12), paddingHorizontal: rem(16), paddingVertical: rem(24) },
});
