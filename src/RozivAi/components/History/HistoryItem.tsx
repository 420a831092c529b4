/*
 * One row of the history: the question's time above its text, with a heart before the text when
 * the liked filter is on. It is memoized, which helps only as long as the caller passes the same
 * item and the same `onPress` function between renders.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors, Icon, IconFilling, IconType, TextStyles, rem } from 'src/shared/design';
import { useQuestionTimestamp } from '../../hooks/useQuestionTimestamp';
import type { AiQuestion } from '../../store/rozivAiApi';

interface Props {
  item: AiQuestion;
  /** Only questions with a liked answer are listed. */
  isLiked: boolean;
  /**
   * Gets the row's own item back, so one function can serve the whole list.
   */
  onPress: (question: AiQuestion) => void;
}

/**
 * The timestamp hook is called inside the markup, which is allowed because it runs on every
 * render; it must not move behind a condition such as the one for the heart.
 */
export const HistoryItem = memo(function HistoryItem({ item, isLiked, onPress }: Props) {
  return (
    <TouchableOpacity role="button" onPress={() => onPress(item)} style={styles.row}>
      <TextStyles.Footnote style={styles.faint}>{useQuestionTimestamp(item.created_at)}</TextStyles.Footnote>
      <View style={styles.line}>
        {isLiked && <Icon type={IconType.HEART} filling={IconFilling.FILLED} color="#FFB3D1" />}
        <TextStyles.BodyM numberOfLines={1} style={styles.text}>
          {item.text}
        </TextStyles.BodyM>
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: { gap: rem(2), paddingVertical: rem(12) },
  faint: { color: Colors.white60 },
  line: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  text: { flex: 1 },
});
