/*
 * Draws the box at the end of a quest card's bottom row: the reward on offer together with an
 * arrow, or the arrow alone once the quest has been started. It has no press handler and keeps no
 * state; all it shows is worked out from the container.
 */
import { FormattedMessage, FormattedNumber } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { chunk } from 'src/shared/ui/chunk';
import { getReward, getRewardToken, isQuestNotStarted } from '../../../store/questRules';
import type { QuestContainer } from '../../../store/records';

const messages = {
  earn: {
    id: 'Learn.components.Learn.Quests.Action.earn',
    defaultMessage: 'EARN <Amount>{reward} {currency}</Amount>',
  },
};

/** What a quest offers, until it is started. The card around it is what one presses. */
export function Action({ container }: { container: QuestContainer }) {
  // Decides both the text and the wider padding, so a started quest shrinks to a small box around
  // the arrow.
  const isOffered = isQuestNotStarted(container);
  const isNarrow = useIsNarrow();
  // The wider padding is for the text, and is given up on narrow screens to leave the reward more
  // room. The arrow is wrapped in the mirrored style because it points in the reading direction.
  return (
    <View style={[styles.box, isOffered && !isNarrow && styles.roomy]}>
      {isOffered && (
        <TextStyles.Footnote numberOfLines={1} style={styles.text}>
          <FormattedMessage
            {...messages.earn}
            values={{
              reward: <FormattedNumber value={getReward(container)} />,
              currency: getRewardToken(container),
              Amount: chunk(TextStyles.CalloutM),
            }}
          />
        </TextStyles.Footnote>
      )}
      <View style={mirrored}>
        <Icon type={IconType.ARROW_RIGHT} />
      </View>
    </View>
  );
}

/**
 * The automatic start margin pushes the box to the end of its row, even where it has wrapped to a
 * line of its own below the status.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 0,
    gap: rem(8),
    minHeight: rem(32),
    marginStart: 'auto',
    paddingHorizontal: rem(8),
    borderRadius: rem(12),
    backgroundColor: Colors.darkPurple30,
  },
  roomy: { paddingHorizontal: rem(16) },
  text: { flexShrink: 1 },
});
