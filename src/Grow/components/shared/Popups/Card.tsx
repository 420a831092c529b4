/*
 * Gives a popup its ground, border and size, and lets content that is too tall scroll inside it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { Colors, rem } from 'src/shared/design';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { PopupScrollView } from 'src/shared/ui/PopupPresenter/PopupScrollView';

/** What an explanation stands on. */
export function Card({ children }: { children: ReactNode }) {
  // The width is fixed, but the height is just a limit, so a short text makes a low card. With a
  // frame of 400 by 800 and rem(1) at 1, it is 368 wide and at most 704 high.
  const { width, height } = useFrameSize();
  return (
    <View style={[styles.card, { width: width - rem(32), maxHeight: height - rem(96) }]}>
      <BackgroundImage />
      <PopupScrollView contentContainerStyle={styles.content}>{children}</PopupScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: rem(24),
    borderWidth: 1,
    borderColor: Colors.white10,
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
  },
  content: { padding: rem(24) },
});
