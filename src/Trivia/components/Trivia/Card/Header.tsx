/*
 * Stacks three centred lines: the caller's heading, the topic and the caller's body. The topic is
 * read from the pool through useTrivia, so callers pass only the texts around it, and the middle
 * line stays empty while there is no pool.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useTrivia } from '../../../hooks/useTrivia';

/** The pool's topic, with what the card is about above it. */
export const Header = ({ heading, body }: Record<'heading' | 'body', ReactNode>) => (
  <View style={styles.column}>
    <TextStyles.FootnoteCaps style={styles.heading}>{heading}</TextStyles.FootnoteCaps>
    <TextStyles.TitleM role="heading" style={[styles.centred, styles.topic]}>
      {useTrivia().pool?.quiz.topic}
    </TextStyles.TitleM>
    <TextStyles.BodyS style={[styles.centred, styles.body]}>{body}</TextStyles.BodyS>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: rem(2) },
  heading: { color: Colors.white60 },
  centred: { textAlign: 'center' },
  // The stickers stand in the corners.
  topic: { marginHorizontal: rem(16) },
  body: { color: Colors.white80 },
});
