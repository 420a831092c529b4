import { useEffect, useEffectEvent } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useTimer } from 'src/shared/hooks/useTimer';
import { useTrivia } from '../../../hooks/useTrivia';
import { useTriviaNavigation } from '../../../hooks/useTriviaNavigation';

const messages = {
  title: {
    id: 'Trivia.components.Quiz.Footer.Next.messages.title',
    defaultMessage: 'Moving you to the next round',
  },
  time: { id: 'Trivia.components.Quiz.Footer.Next.messages.time', defaultMessage: '{seconds}s' },
};

/** Gives time to read the explanation, and then leads on to where the user stands in the round. */
export function Next() {
  const { pool, membership } = useTrivia();
  const { replace } = useTriviaNavigation();
  const seconds = useTimer(pool?.quiz.sec_for_info ?? 0);

  const goOn = useEffectEvent(() =>
    replace('Loading', { index: membership?.quiz_progress?.question_index ?? 0 }),
  );
  const isOver = seconds <= 0;
  useEffect(() => {
    if (isOver) goOn();
  }, [isOver]);

  return (
    <View style={styles.row}>
      <TextStyles.BodyS style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.BodyS>
      <TextStyles.BodyM style={TextStyles.MonoRegularFont}>
        <FormattedMessage {...messages.time} values={{ seconds }} />
      </TextStyles.BodyM>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(8),
    padding: rem(12),
    borderWidth: 1,
    borderColor: Colors.white30,
    borderRadius: rem(12),
  },
  title: { flexShrink: 1, color: Colors.white80 },
});
