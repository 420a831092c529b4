import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, ButtonType, Colors, rem, TextStyles } from 'src/shared/design';
import type { BattlePlayer } from '../../../store/records';
import { Summary } from './Summary';

const messages = {
  successTitle: {
    id: 'Nft.components.Gameplay.Finish.Finish.successTitle',
    defaultMessage: 'You did great!',
  },
  successSubtitle: {
    id: 'Nft.components.Gameplay.Finish.Finish.successSubtitle',
    defaultMessage: 'Tap to see the results of your Bot Battle, then get ready to play for real!',
  },
  retry: { id: 'Nft.components.Gameplay.Finish.Finish.retry', defaultMessage: 'Retry' },
  continue: { id: 'Nft.components.Gameplay.Finish.Finish.continue', defaultMessage: 'See results' },
};

interface Props {
  player: BattlePlayer;
  showGreeting: boolean;
  showRetry: boolean;
  onContinuePress: () => void;
  onRetryPress: () => void;
}

/** The end of every run but those that make a friends battle. */
export const Finish = ({ player, showGreeting, showRetry, onContinuePress, onRetryPress }: Props) => (
  <Summary
    player={player}
    top={showGreeting && <Greeting />}
    buttons={
      <>
        {showRetry && (
          <Button
            type={ButtonType.SECONDARY}
            color={ButtonColor.WHITE}
            onPress={onRetryPress}
            style={styles.button}
          >
            <FormattedMessage {...messages.retry} />
          </Button>
        )}
        <Button color={ButtonColor.COLOURED} onPress={onContinuePress} style={styles.button}>
          <FormattedMessage {...messages.continue} />
        </Button>
      </>
    }
  />
);

const Greeting = () => (
  <View style={styles.greeting}>
    <TextStyles.TitleM role="heading" style={styles.title}>
      <FormattedMessage {...messages.successTitle} />
    </TextStyles.TitleM>
    <TextStyles.BodyM style={styles.subtitle}>
      <FormattedMessage {...messages.successSubtitle} />
    </TextStyles.BodyM>
  </View>
);

const styles = StyleSheet.create({
  button: { flex: 1 },
  greeting: { gap: rem(8), paddingTop: rem(40), paddingHorizontal: rem(32) },
  title: { color: Colors.white, textAlign: 'center' },
  subtitle: { color: Colors.white80, textAlign: 'center' },
});
