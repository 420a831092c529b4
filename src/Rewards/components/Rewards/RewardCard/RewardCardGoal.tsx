import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { locales } from 'platform/locales';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { JarIconBig } from 'src/shared/ui/jarIcons';
import { MAX_GROWTH } from '../../shared/CardFrame';

const messages = {
  goal: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardGoal.goal',
    defaultMessage: '{goal, number, ::.##}',
  },
  goalWithBalance: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardGoal.goalWithBalance',
    defaultMessage: '{staked, number, ::.##}/<Target>{goal, number, ::.##}</Target>',
  },
};

interface Props {
  placeholder: string;
  /** The user's own amount, never shown above the goal. */
  balance?: number;
  goal: number | string;
  style?: StyleProp<ViewStyle>;
}

const Target = chunk(Text, { color: Colors.white80 });

export function RewardCardGoal({ placeholder, balance, goal: given, style }: Props) {
  const goal = Number(given);
  return (
    <View style={style}>
      <FittedLine
        as={TextStyles.FootnoteCaps}
        maxFontSizeMultiplier={MAX_GROWTH}
        style={styles.dim}
        testID={rewardsScreen.placeholder}
      >
        {placeholder}
      </FittedLine>
      <View style={styles.row}>
        <JarIconBig testID={rewardsScreen.jarIcon} />
        <FittedLine
          as={TextStyles.TitleS}
          maxFontSizeMultiplier={MAX_GROWTH}
          style={styles.amounts}
          testID={rewardsScreen.goalTitle}
        >
          {balance ? (
            <FormattedMessage
              {...messages.goalWithBalance}
              values={{ staked: Math.min(goal, balance), goal, Target }}
            />
          ) : (
            <FormattedMessage {...messages.goal} values={{ goal }} />
          )}
        </FittedLine>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dim: { color: Colors.white80 },
  amounts: { flexShrink: 1 },
  // The jar stands at the left in every language.
  row: {
    flexDirection: locales.isRTL() ? 'row-reverse' : 'row',
    alignItems: 'center',
    gap: rem(4),
    maxWidth: '100%',
  },
});
