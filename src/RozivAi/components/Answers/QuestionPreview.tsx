/*
 * A pressable row with a caption and the question cut to one line. The icon at its end is a pencil
 * for a new question and a chevron for any other, but both cases call the same `onPress`, so the
 * caller decides what a press does.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { PressableScale } from 'src/shared/ui/PressableScale';
import type { AiQuestion } from '../../store/rozivAiApi';
import { ForwardIcon } from '../ForwardIcon';

const messages = {
  title: { id: 'RozivAi.components.Answers.QuestionPreview.title', defaultMessage: 'Your question' },
};

interface Props {
  question: AiQuestion;
  /** The question can still be asked in other words. */
  isNewQuestion: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Only the chevron goes through `ForwardIcon`, since it points somewhere and has to follow the
 * reading direction; a pencil does not. The words take the width that the icon leaves, so a long
 * question is cut short and does not push the icon out.
 */
export const QuestionPreview = ({ question, isNewQuestion, onPress, style }: Props) => (
  <PressableScale role="button" onPress={onPress} style={[styles.row, style]}>
    <View style={styles.words}>
      <TextStyles.Footnote style={styles.faint}>
        <FormattedMessage {...messages.title} />
      </TextStyles.Footnote>
      <TextStyles.CalloutL numberOfLines={1}>{question.text}</TextStyles.CalloutL>
    </View>
    {isNewQuestion ? <Icon type={IconType.PENCIL} /> : <ForwardIcon type={IconType.CHEVERON_RIGHT} />}
  </PressableScale>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    marginHorizontal: rem(16),
    paddingHorizontal: rem(16),
    paddingVertical: rem(10),
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: Colors.white10,
  },
  words: { flex: 1 },
  faint: { color: Colors.white60 },
});
