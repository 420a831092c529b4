import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconType, rem } from 'src/shared/design';
import { Note } from '../Note';
import { Countdown } from './Countdown';

const messages = {
  disclaimer: {
    id: 'Nft.components.Gameplay.Start.StartArena.disclaimer',
    defaultMessage:
      'Battles last around 1 minute. Make sure you have an active internet connection and you don’t close the app.',
  },
};

/** An arena's run begins by itself. */
export function StartArena({ onStart }: { onStart: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <SafeAreaView style={styles.cover}>
      <Countdown onComplete={onStart} />
      <Note icon={IconType.ALERT} style={[styles.note, { bottom: bottom + rem(16) }]}>
        <FormattedMessage {...messages.disclaimer} />
      </Note>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  note: { position: 'absolute', left: rem(16), right: rem(16) },
});
