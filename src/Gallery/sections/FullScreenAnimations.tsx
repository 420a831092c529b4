/*
 * Plays one animation at a time across the whole frame, with a row of buttons to choose which. The
 * chosen name is the only state: it selects an entry of the samples table, whose props go straight
 * to the player. The name is also the player's key, so a new choice mounts a fresh player that
 * starts from the beginning.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import type { AnimationProps } from 'platform/animation/types';
import { AppFrame } from 'platform/frame';
import { Button, ButtonSize, rem } from 'src/shared/design';

/**
 * The check against AnimationProps keeps the literal keys, which a plain type annotation would
 * widen to string.
 */
const samples = {
  'Gift box': { source: lazyAnimations.commonBox, images: imageFolders.commonBox, loop: true },
  Open: { source: lazyAnimations.commonBoxOpening, images: imageFolders.commonBox },
  'Level up': { source: lazyAnimations.levelUpReveal, images: imageFolders.levelUpReveal, loop: true },
  Reveal: { source: lazyAnimations.levelUpRevealOnce, images: imageFolders.levelUpReveal },
} satisfies Record<string, AnimationProps>;

/**
 * Taken from the table, so a new sample gets its button and its place in the type at once.
 */
type Name = keyof typeof samples;

/** Animations that fill the screen, one at a time. */
export default function FullScreenAnimations() {
  const [name, setName] = useState<Name>('Gift box');
  return (
    <AppFrame>
      <Animation key={name} {...samples[name]} autoPlay fit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.choice}>
        {(Object.keys(samples) as Name[]).map((other) => (
          <Button key={other} size={ButtonSize.SMALL} onPress={() => setName(other)}>
            {other}
          </Button>
        ))}
      </View>
    </AppFrame>
  );
}

/**
 * The row fills the frame and comes after the animation, so the buttons lie over it, at the bottom
 * edge.
 */
const styles = StyleSheet.create({
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: rem(8),
    padding: rem(16),
  },
});
