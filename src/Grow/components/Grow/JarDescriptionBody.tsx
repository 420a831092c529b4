/*
 * Lays out the two halves of a jar's summary: the principal at the start and, at the end, one of
 * three things: a pending pill, the earned total or the planned end date. The values come in as
 * props, already worked out by the card that uses it. The icon flag is read once and passed to the
 * end half, so both figures switch looks together.
 */
import { memo, type ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useRewardsImprovedFlow } from 'src/shared/store/config/sharedFlags';
import { jarCreation } from 'src/shared/testIds';
import { JarIconBig } from 'src/shared/ui/jarIcons';
import type { Tokens } from 'src/utils/decimal';
import { looks } from '../shared/looks';
import { Amount, CardDate } from './cardParts';

/**
 * The duration text stops at "ending on" because the date is drawn as a line of its own under it,
 * which translations must allow for.
 */
const messages = {
  title: { id: 'Grow.components.Grow.JarDescriptionBody.title', defaultMessage: 'Growing' },
  grown: { id: 'Grow.components.Grow.JarDescriptionBody.grown', defaultMessage: 'Grown' },
  goal: {
    id: 'Grow.components.Grow.JarDescriptionBody.goal',
    defaultMessage: '{roziv}{amount, number, ::.##}',
  },
  goalWithoutIcon: {
    id: 'Grow.components.Grow.JarDescriptionBody.goalWithoutIcon',
    defaultMessage: '{amount, number, ::.##}',
  },
  pending: { id: 'Grow.components.Grow.JarDescriptionBody.pending', defaultMessage: 'Pending' },
  earned: { id: 'Grow.components.Grow.JarDescriptionBody.earned', defaultMessage: 'Total earned' },
  duration: {
    id: 'Grow.components.Grow.JarDescriptionBody.duration',
    defaultMessage: '{duration} ending on',
  },
};

interface Props {
  isCompleted: boolean;
  /**
   * Wins over isCompleted at the end side; the title at the start still follows isCompleted.
   */
  isPending: boolean;
  principalAmount: Tokens;
  /**
   * Text ready to show, put into the message as it is.
   */
  duration: string;
  /** Unix seconds. */
  plannedEndAt: number;
  /** What a completed jar has earned. */
  endValue: ReactNode;
  /**
   * Tints the icon and the total of a completed jar, white when left out; not used in the other
   * states.
   */
  completedColor?: string;
}

/** What is in a jar, and until when or with what result. */
export const JarDescriptionBody = memo(function JarDescriptionBody(props: Props) {
  // With the flag on, the icon is a view beside the number and the message has no {roziv}; with it
  // off, the message carries {roziv} and no icon is drawn, so the two do not double up.
  const hasIcons = useRewardsImprovedFlow();
  return (
    <View style={looks.row}>
      <View style={styles.start}>
        <TextStyles.BodyS style={looks.dim} testID={jarCreation.growingTitle}>
          <FormattedMessage {...(props.isCompleted ? messages.grown : messages.title)} />
        </TextStyles.BodyS>
        <View style={styles.figure}>
          {hasIcons && <JarIconBig testID={jarCreation.jarIconBigGrowing} />}
          <FittedLine as={TextStyles.TitleM} style={looks.shrink} testID={jarCreation.growingAmount}>
            <Amount
              message={hasIcons ? messages.goalWithoutIcon : messages.goal}
              value={props.principalAmount}
            />
          </FittedLine>
        </View>
      </View>
      <End {...props} hasIcons={hasIcons} />
    </View>
  );
});

function End({ completedColor = Colors.white, ...props }: Props & { hasIcons: boolean }) {
  if (props.isPending) {
    return (
      <View style={styles.pill}>
        <TextStyles.CalloutM>
          <FormattedMessage {...messages.pending} />
        </TextStyles.CalloutM>
      </View>
    );
  }
  // endValue arrives with its message already chosen, so the caller must pick the one without
  // {roziv} when the flag draws the icon here.
  if (props.isCompleted) {
    return (
      <View style={styles.end}>
        <TextStyles.BodyS style={looks.dim} testID={jarCreation.earnedTitle}>
          <FormattedMessage {...messages.earned} />
        </TextStyles.BodyS>
        <View style={styles.figure}>
          {props.hasIcons && <JarIconBig color={completedColor} testID={jarCreation.jarIconBigEarned} />}
          <FittedLine
            as={TextStyles.TitleM}
            style={[looks.shrink, { color: completedColor }]}
            testID={jarCreation.earnedAmount}
          >
            {props.endValue}
          </FittedLine>
        </View>
      </View>
    );
  }
  return (
    <View style={styles.end}>
      <FittedLine as={TextStyles.BodyS} style={looks.dim} testID={jarCreation.endingTitle}>
        <FormattedMessage {...messages.duration} values={{ duration: props.duration }} />
      </FittedLine>
      <View style={styles.figure}>
        <FittedLine as={TextStyles.CalloutL} style={looks.shrink}>
          <CardDate seconds={props.plannedEndAt} />
        </FittedLine>
      </View>
    </View>
  );
}

/**
 * The end half is capped at 58% and the start half takes the rest, so a long end text cannot
 * squeeze out the principal. The figure rows share a minimum height, which keeps the smaller date
 * line level with the amount.
 */
const styles = StyleSheet.create({
  start: { flex: 1, alignItems: 'flex-start' },
  end: { maxWidth: '58%', alignItems: 'flex-end' },
  figure: { flexDirection: 'row', alignItems: 'center', gap: rem(6), minHeight: rem(32), maxWidth: '100%' },
  pill: {
    paddingHorizontal: rem(14),
    paddingVertical: rem(6),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
});
