import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { fillLeadingZeroes } from 'src/utils/amounts';
import { splitDuration } from 'src/utils/splitDuration';
import { useBurnTimer } from '../../../hooks/useBurnTimer';

const messages = {
  time: {
    id: 'ClaimAll.components.Widget.States.BurningFooterTimer.time',
    defaultMessage: '{hours}h:{minutes}m:{seconds}s',
  },
};

export function BurningFooterTimer() {
  const secondsLeft = useBurnTimer(({ burnWillStartAfter }) => Math.max(0, burnWillStartAfter));
  if (secondsLeft === 0) return null;
  const { allHours, minutes, seconds } = splitDuration(secondsLeft);
  const time = { hours: fillLeadingZeroes(allHours, 2), minutes, seconds };
  return (
    <View role="timer" style={styles.pill}>
      <TextStyles.BodyS allowFontScaling={false} style={TextStyles.MonoBoldFont}>
        <FormattedMessage {...messages.time} values={time} />
      </TextStyles.BodyS>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    paddingVertical: rem(6),
    paddingHorizontal: rem(10),
    borderRadius: rem(20),
    borderWidth: 1,
    borderColor: Colors.white30,
    backgroundColor: Colors.darkPurple80,
  },
});
