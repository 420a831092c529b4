import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Button, ButtonColor, ButtonType, Colors, IconType, rem } from 'src/shared/design';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { useLegsEnergy } from '../../../hooks/useLegs';
import type { BattlePlayer } from '../../../store/records';
import { AdRefillButton } from '../../AdRefillButton';
import { EnergyIcon } from '../../icons';
import { Note } from '../Note';
import { Summary } from './Summary';

const messages = {
  title: { id: 'Nft.components.Gameplay.Finish.FinishChallenge.title', defaultMessage: 'Summary' },
  disclaimer: {
    id: 'Nft.components.Gameplay.Finish.FinishChallenge.disclaimer',
    defaultMessage: 'Submit your score to battle your friend',
  },
  retry: {
    id: 'Nft.components.Gameplay.Finish.FinishChallenge.retry',
    defaultMessage: 'Retry {energyIcon}{energyValue}',
  },
  continue: { id: 'Nft.components.Gameplay.Finish.FinishChallenge.continue', defaultMessage: 'Submit' },
};

interface Props {
  player: BattlePlayer;
  onContinuePress: () => void;
  onAdRefillPress: () => void;
  onRetryPress: () => void;
  onBackPress: () => void;
}

/** The end of a run that makes a friends battle: its score can be sent, or beaten for another point of energy. */
export function FinishChallenge({ player, ...actions }: Props) {
  const { hasEnoughEnergy, hasPaidRun, adRefillEnabled } = useLegsEnergy(player.nft.id);
  return (
    <Summary
      player={player}
      top={
        <NavigationBar
          ignoreSafeArea
          title={<FormattedMessage {...messages.title} />}
          leftButtonType={LeftButtonType.CLOSE}
          onLeftButtonPress={actions.onBackPress}
        />
      }
      note={
        <Note isQuiet icon={IconType.INFO}>
          <FormattedMessage {...messages.disclaimer} />
        </Note>
      }
      buttons={
        <>
          {!hasEnoughEnergy && !hasPaidRun && adRefillEnabled ? (
            <AdRefillButton type={ButtonType.SECONDARY} onPress={actions.onAdRefillPress} />
          ) : (
            <RetryButton player={player} onPress={actions.onRetryPress} />
          )}
          <Button color={ButtonColor.COLOURED} onPress={actions.onContinuePress} style={styles.button}>
            <FormattedMessage {...messages.continue} />
          </Button>
        </>
      }
    />
  );
}

function RetryButton({ player, onPress }: { player: BattlePlayer; onPress: () => void }) {
  const { hasEnoughEnergy, hasPaidRun, requiredEnergy } = useLegsEnergy(player.nft.id);
  const mayRetry = hasEnoughEnergy || hasPaidRun;
  const icon = (
    <EnergyIcon key="energy" size={14} fill={mayRetry ? Colors.white : Colors.white60} style={styles.icon} />
  );
  return (
    <Button
      type={ButtonType.SECONDARY}
      color={ButtonColor.WHITE}
      disabled={!mayRetry}
      onPress={onPress}
      style={styles.button}
    >
      <FormattedMessage {...messages.retry} values={{ energyIcon: icon, energyValue: requiredEnergy }} />
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  // It stands on the line, and is higher than the letters.
  icon: { marginHorizontal: rem(4), transform: [{ translateY: rem(3) }] },
});
