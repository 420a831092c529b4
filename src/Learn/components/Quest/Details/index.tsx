/*
 * Shows the duration and prize of the selected quest side by side, with the instructions for
 * earning it below. The quest comes from the store, and without one nothing is rendered. The
 * numbers are formatted by the messages, to at most two decimals.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Instructions, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { getSelectedQuestContainer } from '../../../store/learnSelectors';
import { getReward, getRewardToken, isQuestHasExpiration } from '../../../store/questRules';
import { InfoBox } from './InfoBox';

const messages = {
  durationPlaceholder: {
    id: 'Learn.components.Quest.Details.index.durationPlaceholder',
    defaultMessage: 'Quest duration',
  },
  duration: {
    id: 'Learn.components.Quest.Details.index.duration',
    defaultMessage: '{duration, number, ::.##}h',
  },
  duration_mins: {
    id: 'Learn.components.Quest.Details.index.duration_mins',
    defaultMessage: '{duration, number, ::.##}m',
  },
  prizePlaceholder: { id: 'Learn.components.Quest.Details.index.prizePlaceholder', defaultMessage: 'Prize' },
  prize: {
    id: 'Learn.components.Quest.Details.index.prize',
    defaultMessage: '{amount, number, ::.##} {currency}',
  },
  howToEarn: { id: 'Learn.components.Quest.Details.index.howToEarn', defaultMessage: 'How can I earn' },
};

/** The facts about a quest. */
export function Details() {
  const { formatMessage } = useIntl();
  const container = useAppSelector(getSelectedQuestContainer);
  // Must stay below the hooks, which have to run on every render, whether a quest is selected or
  // not.
  if (!container) return null;

  const { duration_mins: minutes, instructions } = container.quest;
  // Below an hour the minutes are shown as they are, and from 60 on they become hours. So 45 gives
  // 45m, 60 gives 1h, 90 gives 1.5h and 100 gives 1.67h.
  const duration =
    minutes < 60
      ? { ...messages.duration_mins, values: { duration: minutes } }
      : { ...messages.duration, values: { duration: minutes / 60 } };
  // The duration has a box only if the quest can expire. The boxes share the row evenly, so
  // without it the prize takes the full width.
  return (
    <View>
      <View style={styles.row}>
        {isQuestHasExpiration(container) && (
          <InfoBox
            placeholder={<FormattedMessage {...messages.durationPlaceholder} />}
            text={<FormattedMessage {...duration} />}
            style={styles.box}
          />
        )}
        <InfoBox
          placeholder={<FormattedMessage {...messages.prizePlaceholder} />}
          text={
            <FormattedMessage
              {...messages.prize}
              values={{ amount: getReward(container), currency: getRewardToken(container) }}
            />
          }
          style={styles.box}
        />
      </View>
      {instructions && <Instructions title={formatMessage(messages.howToEarn)} instructions={instructions} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(8), marginBottom: rem(24) },
  box: { flex: 1 },
});
