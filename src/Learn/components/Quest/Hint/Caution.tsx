/*
 * Explains that hints lower the reward, and shows the full and the reduced amount in two
 * overlapping boxes. Both amounts and the token come from the selected quest in the store. The
 * boxes need widths in numbers for their drawings, so the row is measured first and they mount on
 * the render after that.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { chunk } from 'src/shared/ui/chunk';
import { getSelectedQuestContainer } from '../../../store/learnSelectors';
import { getQuestReducedReward, getQuestReward, getRewardToken } from '../../../store/questRules';
import { After } from './After';
import { ARROW_LENGTH, Before } from './Before';
import { Bulb } from './Bulb';

const messages = {
  title: { id: 'Learn.components.Quest.Hint.Caution.title', defaultMessage: 'Hints for the quest' },
  body: {
    id: 'Learn.components.Quest.Hint.Caution.body',
    defaultMessage: 'Viewing the hints will <Bold>reduce the reward</Bold> that you will receive.',
  },
};

/** How far the two boxes lie over each other. */
const OVERLAP = 16;

/** Warns of what the hints cost. */
export function Caution({ style }: { style?: StyleProp<ViewStyle> }) {
  const container = useAppSelector(getSelectedQuestContainer);
  const currency = getRewardToken(container);
  // Zero means not measured yet. The first width above zero is kept, and later layouts don't
  // change it.
  const [width, setWidth] = useState(0);
  // The arrow's length is added to this half, so that the arrow reaches over the other box. For a
  // width of 343, this gives 181, and the other box gets 343 - 181 + 16 = 178; less the overlap of
  // 16, they fill 343 again.
  const before = Math.max(0, Math.round(width / 2 - OVERLAP + ARROW_LENGTH));

  return (
    <View style={[styles.column, style]}>
      <Bulb />
      <TextStyles.TitleS role="heading" style={styles.centred}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <TextStyles.BodyM style={[styles.centred, styles.body]}>
        <FormattedMessage {...messages.body} values={{ Bold: chunk(TextStyles.CalloutL) }} />
      </TextStyles.BodyM>
      <View
        style={styles.rewards}
        onLayout={({ nativeEvent }) => setWidth((known) => known || nativeEvent.layout.width)}
      >
        {width > 0 && (
          <>
            <Before
              width={before}
              amount={getQuestReward(container)}
              currency={currency}
              style={styles.above}
            />
            <After
              width={width - before + OVERLAP}
              amount={getQuestReducedReward(container)}
              currency={currency}
              style={styles.below}
            />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The row's minimum height holds the place of the boxes until they mount. The zIndex lifts the
 * first box over the second, which comes later and would otherwise cover the arrow.
 */
const styles = StyleSheet.create({
  column: { gap: rem(8) },
  centred: { textAlign: 'center' },
  body: { color: Colors.white80 },
  rewards: { flexDirection: 'row', minHeight: rem(78), marginTop: rem(12) },
  above: { zIndex: 1 },
  below: { marginStart: rem(-OVERLAP) },
});
