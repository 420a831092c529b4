import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import { AnimatedEmoji } from 'src/shared/ui/AnimatedEmoji/AnimatedEmoji';
import type { AnimatedEmojiType } from 'src/shared/ui/AnimatedEmoji/AnimatedEmojiType';
import { toastCard } from './toastCard';

interface AnimojiToastViewProps {
  animoji: AnimatedEmojiType;
  title?: ReactNode;
  message?: ReactNode;
}

export const AnimojiToastView = ({ animoji, title, message }: AnimojiToastViewProps) => (
  <View style={[toastCard.card, toastCard.row, styles.row]}>
    <View style={styles.emoji}>
      <AnimatedEmoji emoji={animoji} />
    </View>
    <View style={toastCard.texts}>
      <TextStyles.TitleS>{title}</TextStyles.TitleS>
      <TextStyles.Footnote>{message}</TextStyles.Footnote>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { gap: rem(10) },
  emoji: { width: rem(64), height: rem(64) },
});
