/*
 * Explains why the wallet needs the Ravovozod app and offers to connect it. The texts and the
 * picture go to a shared explainer page, and the button sits in a panel at the bottom. Pressing it
 * starts the connection or the download and closes this screen without waiting for the result.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import picture from 'assets/images/home/ravovozod_connect.webp';
import { useFrameSize } from 'platform/frame';
import { useConnectRavovozod } from 'src/ClaimAll/hooks/useConnectRavovozod';
import { Colors, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { RavovozodLogoWhite } from 'src/shared/ravovozod/logos';
import { useIsRavovozodAppInstalled } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { IconPosition, TastyButton } from 'src/shared/ui/TastyButton';
import { ExplainerPage } from '../components/ExplainerPage';

/**
 * react-intl looks translations up by id, so the ids must stay exactly as they are spelt. A
 * changed id finds no translation and falls back to the default message. The line breaks and
 * dashes inside the long texts are part of the message.
 */
const messages = {
  title: { id: 'Dashboard.screens.RavovozodConnect.title', defaultMessage: 'Connect Ravovozod' },
  header: { id: 'Dashboard.screens.RavovozodConnect.header', defaultMessage: 'Validating your steps' },
  description: {
    id: 'Dashboard.screens.RavovozodConnect.description',
    defaultMessage:
      "Ravovozod is an app that tracks and validates your steps. In order to earn $ROZIV with your feet and unlock other sources of earning $ROZIV you need to connect ROZIV Wallet with the Ravovozod app. It takes less than 2 min and you're on your way to stepping into crypto!",
  },
  ruleTitle1: { id: 'Dashboard.screens.RavovozodConnect.ruleTitle1', defaultMessage: 'Why claim?' },
  ruleDecsription1: {
    id: 'Dashboard.screens.RavovozodConnect.ruleDecsription1',
    defaultMessage:
      "There are several ways to earn $ROZIV within ROZIV Wallet including walking, growing $ROZIV in jars, completing lessons and more. Every time you earn $ROZIV it's stored in a secure account until you claim it. Claiming will move all your hard earned $ROZIV to your available balance.",
  },
  ruleTitle2: { id: 'Dashboard.screens.RavovozodConnect.ruleTitle2', defaultMessage: 'Things to know' },
  ruleDecsription2: {
    id: 'Dashboard.screens.RavovozodConnect.ruleDecsription2',
    defaultMessage:
      "- Claiming means releasing your $ROZIV from a secure account on the blockchain to your wallet. In order to claim you need to pay a gas fee which authorizes the action of claiming.\n\n- Remember to open the Ravovozod app at least once every 30 days to avoid having your $ROZIV earnings paused.\n\n- You need to claim your $ROZIV at least once every 30 days else it slowly starts evaporating. Don't worry, even if it starts evaporating, you can end evaporation at any time by simply claiming.\n\n- Claiming will move all your earned $ROZIV to your available balance.",
  },
  downloadAction: { id: 'Dashboard.screens.RavovozodConnect.downloadAction', defaultMessage: 'Download' },
  openAction: { id: 'Dashboard.screens.RavovozodConnect.openAction', defaultMessage: 'Connect' },
};

export function RavovozodConnect() {
  const { goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { connectOrDownload } = useConnectRavovozod();
  // This decides the label only: 'Connect' when the app is installed, 'Download' when it isn't.
  // The press is the same in both cases, and connectOrDownload makes its own choice.
  const isInstalled = useIsRavovozodAppInstalled();
  // The picture is a square as wide as the frame less rem(32). In a frame of 390, with rem(32) at
  // 32, each side is 358.
  const side = useFrameSize().width - rem(32);

  // The promise is dropped on purpose, because the screen doesn't stay to show an outcome. The
  // timeout has no delay, but it still moves goBack to a later task, after the press handler has
  // run and the connection has been started.
  const connect = () => {
    void connectOrDownload();
    setTimeout(goBack);
  };

  // Each section is a pair of heading and text, in that order. They are passed as message
  // descriptors, not as formatted strings, so the page does the formatting.
  return (
    <ExplainerPage
      title={messages.title}
      picture={<FastImage source={picture} resizeMode="contain" style={{ width: side, height: side }} />}
      sections={[
        [messages.header, messages.description],
        [messages.ruleTitle1, messages.ruleDecsription1],
        [messages.ruleTitle2, messages.ruleDecsription2],
      ]}
      onBack={goBack}
      footer={
        <View style={[styles.panel, { paddingBottom: bottom + rem(16) }]}>
          <TastyButton
            icon={<RavovozodLogoWhite width={rem(106)} height={rem(21)} />}
            iconPosition={IconPosition.RIGHT}
            onPress={connect}
          >
            <FormattedMessage {...(isInstalled ? messages.openAction : messages.downloadAction)} />
          </TastyButton>
        </View>
      }
    />
  );
}

/**
 * The bottom padding set in the component wins over the general padding here, because React Native
 * prefers the more specific property. With an inset of 34 and rem(16) at 16 the bottom gets 50,
 * not 66, and the other sides keep 16.
 */
const styles = StyleSheet.create({
  panel: {
    padding: rem(16),
    borderTopStartRadius: rem(24),
    borderTopEndRadius: rem(24),
    backgroundColor: Colors.darkPurple,
  },
});
