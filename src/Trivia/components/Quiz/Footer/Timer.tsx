import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { RectangleProgress } from 'src/shared/ui/RectangleProgress';
import { useTrivia } from '../../../hooks/useTrivia';

const messages = {
  title: { id: 'Trivia.components.Quiz.Footer.Timer.messages.title', defaultMessage: 'Time to answer' },
  time: { id: 'Trivia.components.Quiz.Footer.Timer.messages.time', defaultMessage: '{seconds}s' },
};

export const TIMER_HEIGHT = rem(46);

export function Timer({ secondsLeft }: { secondsLeft: number }) {
  const { pool } = useTrivia();
  const [{ width }, onLayout] = useOnLayout();
  return (
    <View style={styles.box} onLayout={onLayout}>
      {width > 0 && (
        <RectangleProgress
          width={width}
          height={TIMER_HEIGHT}
          borderRadius={rem(12)}
          progress={(secondsLeft / (pool?.quiz.sec_for_answer || 1)) * 100}
          startColor="rgba(255, 41, 105, 1)"
          endColor="rgba(184, 31, 255, 1)"
          emptyColor={Colors.white30}
        >
          <View style={styles.row}>
            <TextStyles.CalloutM style={styles.text}>
              <FormattedMessage {...messages.title} />
            </TextStyles.CalloutM>
            <TextStyles.CalloutM style={[styles.text, TextStyles.MonoBoldFont]}>
              <FormattedMessage {...messages.time} values={{ seconds: secondsLeft }} />
            </TextStyles.CalloutM>
          </View>
        </RectangleProgress>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: TIMER_HEIGHT, borderRadius: rem(12), backgroundColor: Colors.darkPurple60 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    paddingHorizontal: rem(16),
  },
  text: { color: Colors.white80 },
});
