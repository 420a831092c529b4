import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import practice from 'assets/images/hero/onboarding_practice.webp';
import { Button, ButtonColor, CloseButton, rem } from 'src/shared/design';
import { analytics } from 'src/shared/analytics/analytics';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { general } from 'src/shared/testIds';
import { OnboardingPage } from '../components/OnboardingLayout';
import { nftEvent } from '../events';
import { useLeaveGame } from '../hooks/useLeaveGame';
import { BattleMode } from '../store/enums';

const messages = {
  title: {
    id: 'Nft.screens.OnboardingPractice.title',
    defaultMessage: 'Beat the Bot to unlock Rookie Arena',
  },
  subtitle: {
    id: 'Nft.screens.OnboardingPractice.subtitle',
    defaultMessage: 'Defeat the bot to unlock Rookie Arena. Keep Battling to win $ROZIV!',
  },
  button: { id: 'Nft.screens.OnboardingPractice.button', defaultMessage: 'Start Battle' },
};

/** Invites a new player to a battle against a bot. The game's home leads here until that is won. */
export function OnboardingPractice({ route }: ScreenProps<'OnboardingPractice'>) {
  const { userPlayer, userNft } = route.params;
  const { replace } = useAppNavigation();
  const leave = useLeaveGame();
  useDisableBackNavigation();
  const start = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_ONBOARDING_BOTBATTLE_STARTBATTLE);
    const battlePlayer = { player: userPlayer, nft: userNft, mode: BattleMode.DEMO };
    replace('NftGameplay', { battlePlayer });
  };
  return (
    <OnboardingPage
      title={<FormattedMessage {...messages.title} />}
      subtitle={<FormattedMessage {...messages.subtitle} />}
      picture={practice}
    >
      <View style={styles.bottom}>
        <Button color={ButtonColor.WHITE} onPress={start}>
          <FormattedMessage {...messages.button} />
        </Button>
      </View>
      <View style={styles.close}>
        <CloseButton onPress={leave} testID={general.closeButton} />
      </View>
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: rem(16) },
  close: { position: 'absolute', top: 0, end: 0 },
});
