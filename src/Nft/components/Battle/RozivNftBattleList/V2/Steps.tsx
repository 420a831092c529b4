/*
 * Draws a pill of fixed size with the step count over a stretched background and passes a press on
 * to the caller.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import type { Player } from '../../../../store/records';
import { StepsIcon, StepsLowerBar } from '../../../icons';

/**
 * The number skeleton keeps at most two decimals: in English 1234.567 reads 1,234.57, while 1200
 * reads 1,200 with none.
 */
const messages = {
  numberOfSteps: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.Steps.numberOfSteps',
    defaultMessage: '{steps, number, ::.##}',
  },
};

interface Props {
  /**
   * May be missing, and so may its steps; either way the pill shows 0 and keeps its place.
   */
  player?: Player;
  /**
   * Without it the pill still dims under a finger, but nothing follows.
   */
  onPress?: () => void;
}

/** What the player has walked. */
export const Steps = ({ player, onPress }: Props) => (
  <TouchableOpacity role="button" activeOpacity={0.7} onPress={onPress} style={styles.pill}>
    <StepsLowerBar width="100%" height="100%" style={StyleSheet.absoluteFill} />
    <StepsIcon testID={heroScreen.stepsIcon} />
    <TextStyles.TitleS maxFontSizeMultiplier={1.3} testID={heroScreen.stepsText}>
      <FormattedMessage {...messages.numberOfSteps} values={{ steps: player?.steps ?? 0 }} />
    </TextStyles.TitleS>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(4),
    width: rem(180),
    height: rem(57),
  },
});
