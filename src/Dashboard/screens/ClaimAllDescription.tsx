/*
 * Explains claiming on a single page: an animation of coins above two sections of text.
 * ExplainerPage does the layout, and this component supplies the messages, the picture and the way
 * back. It reports one event when the page comes into focus and another when it is closed.
 */
import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { claimAllEvent } from 'src/ClaimAll/events';
import { analytics } from 'src/shared/analytics/analytics';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { ExplainerPage } from '../components/ExplainerPage';

/**
 * Translations are found by id, so a changed id falls back to the English text here. The rules are
 * one message, parted by blank lines, and are translated as a whole.
 */
const messages = {
  title: { id: 'Dashboard.screens.ClaimAllDescription.title', defaultMessage: 'Claiming $ROZIV' },
  header: { id: 'Dashboard.screens.ClaimAllDescription.header', defaultMessage: 'Why claim?' },
  description: {
    id: 'Dashboard.screens.ClaimAllDescription.description',
    defaultMessage:
      "There are several ways to earn $ROZIV within ROZIV Wallet including walking, growing $ROZIV in jars, completing lessons and more. Every time you earn $ROZIV it's stored in a secure account until you claim it. Claiming will move all your hard earned $ROZIV to your available balance.",
  },
  ruleTitle1: { id: 'Dashboard.screens.ClaimAllDescription.ruleTitle1', defaultMessage: 'Things to know' },
  ruleDecsription1: {
    id: 'Dashboard.screens.ClaimAllDescription.ruleDecsription1',
    defaultMessage:
      "- Claiming means releasing your $ROZIV from a secure account on the blockchain to your wallet. In order to claim you need to pay a gas fee which authorizes the action of claiming.\n\n- Remember to open the Ravovozod app at least once every 30 days to avoid having your $ROZIV earnings paused.\n\n- You need to claim your $ROZIV at least once every 30 days else it slowly starts evaporating. Don't worry, even if it starts evaporating, you can end evaporation at any time by simply claiming.\n\n- Claiming will move all your earned $ROZIV to your available balance.",
  },
};

/**
 * Kept outside the component so that it stays the same function: useFocusEffect runs again
 * whenever its callback changes, and an inline one would report a view on every render.
 */
const reportView = () => analytics.trackEvent(claimAllEvent.INFO_VIEWED);

export function ClaimAllDescription() {
  const { goBack } = useAppNavigation();
  // Runs on each focus, not just on mounting, so coming back to the page counts as another view.
  useFocusEffect(reportView);

  const close = () => {
    analytics.trackEvent(claimAllEvent.INFO_CLOSED);
    goBack();
  };

  return (
    <ExplainerPage
      title={messages.title}
      picture={
        <Animation
          source={lazyAnimations.floatingCoins}
          images={imageFolders.floatingCoins}
          autoPlay
          loop
          style={styles.coins}
        />
      }
      sections={[
        [messages.header, messages.description],
        [messages.ruleTitle1, messages.ruleDecsription1],
      ]}
      onBack={close}
    />
  );
}

/**
 * The aspect ratio makes the height follow the width: in a parent 400 wide the picture is 260 by
 * 260.
 */
const styles = StyleSheet.create({
  coins: { width: '65%', aspectRatio: 1 },
});
