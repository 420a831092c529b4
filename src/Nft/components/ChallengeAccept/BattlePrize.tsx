/*
 * Shows the prize of a battle as a row: an animated jar, a label, the coin's logo and the amount.
 * The amount and the state of the jar both come from the stakes, which also receive the refs of
 * the two jar animations, so playback is driven from there and not from here. The one thing kept
 * locally is whether the jar's second half has been drawn.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { Colors, rem, TextStyles } from 'src/shared/design';
import type { Stakes } from '../../hooks/useStakes';
import { AnimatedAmount } from '../AnimatedAmount';
import { BattleCoinLogoIcon } from '../shared/BattleCoinLogoIcon';

const messages = {
  battlePrize: {
    id: 'Nft.components.ChallengeAccept.BattlePrize.battlePrize',
    defaultMessage: 'Battle Prize',
  },
};

/** What a battle is played for: a jar that fills with the stakes of both sides. */
export const BattlePrize = ({ stakes }: { stakes: Stakes }) => (
  <View style={styles.row}>
    <Jar stakes={stakes} />
    <TextStyles.CalloutL numberOfLines={2} style={styles.label}>
      <FormattedMessage {...messages.battlePrize} />
    </TextStyles.CalloutL>
    <BattleCoinLogoIcon width={rem(24)} height={rem(24)} />
    <AnimatedAmount toValue={stakes.amount} textComponent={TextStyles.TitleM} />
  </View>
);

/**
 * The halves overlap for a moment. When isFilled turns true both are mounted, and the first is
 * removed once the second reports onDrawn.
 */
function Jar({ stakes }: { stakes: Stakes }) {
  const { filledJarVisible: isFilled } = stakes;
  // The first half stays until the second is there, or the jar would blink.
  const [isSecondDrawn, setSecondDrawn] = useState(false);
  // Resets during render, so that when the second half goes the first is back in the same pass and
  // the jar isn't left empty. The condition is false on the rerun, which keeps this from looping.
  if (!isFilled && isSecondDrawn) setSecondDrawn(false);
  return (
    <View style={styles.jar}>
      {!isSecondDrawn && (
        <Animation
          ref={stakes.setJarFillingFirstPartAnimationRef}
          source={lazyAnimations.battleJarPart1}
          images={imageFolders.battleJarPart1}
          fit="cover"
          style={styles.filling}
        />
      )}
      {isFilled && (
        <Animation
          ref={stakes.setJarFillingSecondPartAnimationRef}
          source={lazyAnimations.battleJarPart2}
          images={imageFolders.battleJarPart2}
          fit="cover"
          onDrawn={() => setSecondDrawn(true)}
          style={styles.filling}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(4),
    paddingHorizontal: rem(16),
    paddingVertical: rem(9),
  },
  jar: { width: rem(60), height: rem(60) },
  filling: { ...StyleSheet.absoluteFill, transform: [{ scale: 1.5 }] },
  label: { flex: 1, marginStart: rem(2), marginEnd: rem(8), color: Colors.white80 },
});
