/*
 * Shows a loader over the whole area and a text panel near its lower edge while the wallet is
 * prepared. Both parts normally enter with an animation, the text first and the loader after a
 * delay. With `isThere` set, the animation styles become `false`, which React Native ignores, so
 * both stand there from the first frame.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { entrance } from 'src/shared/ui/motion';

const messages = {
  title: {
    id: 'Authentication.components.Login.Preparing.title',
    defaultMessage: 'Preparing{br}your wallet',
  },
  body: {
    id: 'Authentication.components.Login.Preparing.body',
    defaultMessage: 'This can take a few seconds...',
  },
};

/** `isThere`: it goes on from another screen, and doesn't enter again. */
export const Preparing = ({ isThere = false }: { isThere?: boolean }) => (
  <>
    <Animated.View style={[StyleSheet.absoluteFill, !isThere && loaderEntrance]}>
      <Loading style={styles.loader} />
    </Animated.View>
    <Animated.View
      role="status"
      style={[styles.panel, !isThere && fadeIn, { bottom: useSafeAreaInsets().bottom }]}
    >
      <TextStyles.TitleL style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleL>
      <TextStyles.BodyM style={styles.body}>
        <FormattedMessage {...messages.body} />
      </TextStyles.BodyM>
    </Animated.View>
  </>
);

const fadeIn = entrance();
// The logo fades where the loader comes.
const loaderEntrance = entrance({ delay: 300 });

/**
 * The loader is centred on the full area and then shifted up, which leaves room for the text. The
 * panel is anchored to the bottom, above the safe area inset, and its large bottom padding lifts
 * the text further.
 */
const styles = StyleSheet.create({
  loader: { flex: 1, transform: [{ translateY: rem(-95) }] },
  panel: { position: 'absolute', start: 0, end: 0, gap: rem(12), padding: rem(16), paddingBottom: rem(120) },
  title: { textAlign: 'center' },
  body: { color: Colors.white60, textAlign: 'center' },
});
