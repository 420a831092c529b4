import { useEffect, useEffectEvent, useState } from 'react';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { loadAhead } from 'platform/animation';
import { useLottieAnimationRef } from 'src/shared/hooks/useLottieAnimationRef';

/** How long each part plays, in milliseconds. The clock ends it: an animation may never come. */
const LENGTHS = { userCoins: 1100, firstHalf: 1000, opponentCoins: 1400, secondHalf: 3000 };

type Side = 'user' | 'opponent';

interface Options {
  /** Without it, paying takes no time. */
  animate?: boolean;
  /** The side that fills the first half of the jar. The other one pays after it. */
  first?: Side;
  /** Coins fly only before the user's eyes: those on their way start again when the user is back. */
  isInFront?: boolean;
}

/** Both sides put their stakes into a jar, which `BattlePrize` shows; `FlyingCoins` shows the way there. */
export function useStakes(stake: number, { animate = true, first = 'user', isInFront = true }: Options = {}) {
  const userCoins = useLottieAnimationRef(false);
  const opponentCoins = useLottieAnimationRef(false);
  const firstHalf = useLottieAnimationRef(false);
  const secondHalf = useLottieAnimationRef(false);
  const [amount, setAmount] = useState(0);
  const [filledHalves, setFilledHalves] = useState(0);
  /** What follows the payment of each side that has to pay. */
  const [payments, setPayments] = useState<Partial<Record<Side, () => void>>>({});

  useEffect(() => {
    if (!animate) return;
    loadAhead(lazyAnimations.coinsFlying, imageFolders.coinsFlying);
    loadAhead(lazyAnimations.battleJarPart1, imageFolders.battleJarPart1);
    loadAhead(lazyAnimations.battleJarPart2, imageFolders.battleJarPart2);
  }, [animate]);

  /** Coins fly, and then the jar fills. Gives what stops it. */
  const play = useEffectEvent((side: Side) => {
    const [coins, flight] =
      side === 'user' ? [userCoins, LENGTHS.userCoins] : [opponentCoins, LENGTHS.opponentCoins];
    const [half, filling] =
      side === first ? [firstHalf, LENGTHS.firstHalf] : [secondHalf, LENGTHS.secondHalf];
    if (animate) coins.play();
    let timer = setTimeout(
      () => {
        if (animate) half.play();
        setAmount(side === first ? stake : 2 * stake);
        timer = setTimeout(
          () => {
            setFilledHalves((count) => count + 1);
            payments[side]?.();
          },
          animate ? filling : 0,
        );
      },
      animate ? flight : 0,
    );
    return () => clearTimeout(timer);
  });
  const order: Side[] = first === 'user' ? ['user', 'opponent'] : ['opponent', 'user'];
  const next = order[filledHalves];
  const payer = isInFront && next && payments[next] ? next : undefined;
  useEffect(() => payer && play(payer), [payer]);

  return {
    /** The side's coins fly as soon as it is its turn. */
    pay: (side: Side, onPaid: () => void = () => undefined) =>
      setPayments((others) => ({ ...others, [side]: onPaid })),
    /** The jar is empty again. The amount stays. */
    reset() {
      setFilledHalves(0);
      setPayments({});
      for (const animation of [userCoins, opponentCoins, firstHalf, secondHalf]) animation.reset();
    },
    amount,
    filledJarVisible: filledHalves > 0,
    setUserCoinsFlyingRef: userCoins.setRef,
    setOpponentCoinsFlyingRef: opponentCoins.setRef,
    setJarFillingFirstPartAnimationRef: firstHalf.setRef,
    setJarFillingSecondPartAnimationRef: secondHalf.setRef,
  };
}

export type Stakes = ReturnType<typeof useStakes>;
