import { useEffect, useMemo, useState } from 'react';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { loadAhead } from 'platform/animation';
import { useLottieAnimationRef } from 'src/shared/hooks/useLottieAnimationRef';

/** How long each part plays, in milliseconds. The clock ends it: an animation may never come. */
const LENGTHS = { userCoins: 1100, firstHalf: 1000, opponentCoins: 1400, secondHalf: 3000 };

/**
 * Both sides put their stakes into a jar, which `BattlePrize` shows; `FlyingCoins` shows the way there. Who pays first fills
 * the first half. Without `animate` all of it takes no time.
 */
export function useStakes(stake: number, animate = true, first: 'user' | 'opponent' = 'user') {
  const userCoins = useLottieAnimationRef(false);
  const opponentCoins = useLottieAnimationRef(false);
  const firstHalf = useLottieAnimationRef(false);
  const secondHalf = useLottieAnimationRef(false);
  const [amount, setAmount] = useState(0);
  const [filledJarVisible, setFilledJarVisible] = useState(false);

  useEffect(() => {
    if (!animate) return;
    loadAhead(lazyAnimations.coinsFlying, imageFolders.coinsFlying);
    loadAhead(lazyAnimations.battleJarPart1, imageFolders.battleJarPart1);
    loadAhead(lazyAnimations.battleJarPart2, imageFolders.battleJarPart2);
  }, [animate]);

  const actions = useMemo(() => {
    /** Coins fly, and then the jar fills. Gives what stops it. */
    const pay = (side: typeof first, end: () => void) => {
      const [coins, flight] =
        side === 'user' ? [userCoins, LENGTHS.userCoins] : [opponentCoins, LENGTHS.opponentCoins];
      const isFirst = side === first;
      const [half, filling] = isFirst ? [firstHalf, LENGTHS.firstHalf] : [secondHalf, LENGTHS.secondHalf];
      if (animate) coins.play();
      let timer = setTimeout(
        () => {
          if (animate) half.play();
          setAmount(isFirst ? stake : 2 * stake);
          timer = setTimeout(
            () => {
              if (isFirst) setFilledJarVisible(true);
              end();
            },
            animate ? filling : 0,
          );
        },
        animate ? flight : 0,
      );
      return () => clearTimeout(timer);
    };
    return {
      payUserStake: (onEnd: () => void) => pay('user', onEnd),
      payOpponentStake: (onEnd: () => void) => pay('opponent', onEnd),
      /** The jar is empty again. The amount stays. */
      reset() {
        setFilledJarVisible(false);
        for (const animation of [userCoins, opponentCoins, firstHalf, secondHalf]) animation.reset();
      },
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the animations' commands keep their identity
  }, [animate, first, stake]);

  return {
    ...actions,
    amount,
    filledJarVisible,
    setUserCoinsFlyingRef: userCoins.setRef,
    setOpponentCoinsFlyingRef: opponentCoins.setRef,
    setJarFillingFirstPartAnimationRef: firstHalf.setRef,
    setJarFillingSecondPartAnimationRef: secondHalf.setRef,
  };
}

export type Stakes = ReturnType<typeof useStakes>;
