/*
 * Lays out the end of the flow, for success and failure alike: an empty space on top, then a
 * centred title and body. The caller sets the height of that space and supplies the texts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';

interface Props {
  /** The room above the texts, for the sheet's background, as a share of the width. */
  room: number;
  title: ReactNode;
  body: ReactNode;
}

/**
 * An aspect ratio is width over height, hence the reciprocal: a room of 0.8 gives 1.25, so a width
 * of 350 leaves 280 free. As a divisor, room must be above zero.
 */
export const Result = ({ room, title, body }: Props) => (
  <View style={styles.result}>
    <View style={{ aspectRatio: 1 / room }} />
    <TextStyles.TitleL role="heading" style={styles.title}>
      {title}
    </TextStyles.TitleL>
    <TextStyles.BodyM style={styles.body}>{body}</TextStyles.BodyM>
  </View>
);

const styles = StyleSheet.create({
  result: { gap: rem(8), paddingBottom: rem(32) },
  title: { textAlign: 'center' },
  body: { paddingHorizontal: rem(16), color: Colors.white80, textAlign: 'center' },
});
