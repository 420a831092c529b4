/*
 * Shows a jar animation above the stake, with the coin's logo beside the figure. Focus of the
 * screen starts a timer, and the timer plays the animation through the ref that
 * `useLottieAnimationRef` hands out.
 */
import { useIsFocused } from '@react-navigation/native';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useLottieAnimationRef } from 'src/shared/hooks/useLottieAnimationRef';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import type { CoinInput } from '../../exchange/coins';

const messages = {
  stake: { id: 'Nft.components.SendChallenge.StakeView.stake', defaultMessage: '{stake, number, ::.##}' },
};

/** The screen comes to rest first. */
const DELAY = 500;

/** What the player has put into the jar. It fills each time that the screen comes into view. */
export function StakeView({ stake: { coin, balance } }: { stake: CoinInput }) {
  const { setRef, play } = useLottieAnimationRef(false);
  // The delay goes from undefined to 500 whenever the screen gains focus, and that change is what
  // starts the filling again. A fixed delay would stay the same on a return to the screen.
  useTimeout(() => play(), useIsFocused() ? DELAY : undefined);
  return (
    <View style={styles.card}>
      <View style={styles.jar}>
        <Animation
          ref={setRef}
          source={lazyAnimations.battleJarPart2}
          images={imageFolders.battleJarPart2}
          style={styles.filling}
        />
      </View>
      <View style={styles.row}>
        {coin.logo(32)}
        <TextStyles.SecondaryHeadline>
          <FormattedMessage {...messages.stake} values={{ stake: balance.toNumber() }} />
        </TextStyles.SecondaryHeadline>
      </View>
    </View>
  );
}

/**
 * A transform leaves the layout alone: the jar still takes 120 units, though the animation is
 * painted 312 wide (120 × 2.6).
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    marginTop: 1,
    paddingBottom: rem(16),
    borderBottomStartRadius: rem(16),
    borderBottomEndRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  jar: { width: rem(120), height: rem(120) },
  // The jar is a small part of the animation.
  filling: { width: '100%', height: '100%', transform: [{ scale: 2.6 }] },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
});
