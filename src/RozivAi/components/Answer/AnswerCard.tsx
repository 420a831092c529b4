/*
 * Shows a whole answer as Markdown in a padded, bordered card. The caller's style comes last, so
 * it wins over the card's own values.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import { Markdown } from '../Markdown/Markdown';

export const AnswerCard = ({ answer, style }: { answer: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.card, style]}>
    <Markdown text={answer} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    padding: rem(16),
    borderRadius: rem(20),
    borderWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
  },
});
