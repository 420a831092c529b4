/*
 * Shows a pair's level, a bar towards the next one and, once that is unlocked, a button to level
 * up. The row keeps the progress it has shown apart from the progress in the record. When the
 * screen is in focus and the record is ahead, an effect plays the difference as timed steps: the
 * bar swells, a pill shows the gain, the bar fills and shrinks, and the new level is announced.
 * Leaving stops the steps, and the shared growing map remembers that the announcement is still
 * due.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { Button, ButtonColor, ButtonSize, ButtonType, Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { GlowingButton } from 'src/shared/ui/GlowingButton';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { entrance } from 'src/shared/ui/motion';
import { sleep } from 'src/utils/sleep';
import { nftParamNames } from '../../../../constants';
import { getLevelFraction } from '../../../../store/levels';
import type { Legs } from '../../../../store/records';
import { AnimatedAmount } from '../../../AnimatedAmount';
import { NftBattleIcon } from '../../../icons';
import { LevelProgressBar } from './LevelProgressBar';

const messages = {
  maxLevel: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.LevelProgress.maxLevel',
    defaultMessage: 'Max Lvl',
  },
  levelUp: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.LevelProgress.levelUp',
    defaultMessage: 'Level Up',
  },
  label: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.LevelProgress.label',
    defaultMessage: '/{max}',
  },
};

/**
 * Heights of the bar at rest and while it grows. Only their ratio is used, 18 / 12 = 1.5.
 */
const [SLIM, SWOLLEN] = [12, 18];
/** The pill's flight in milliseconds, in case that its player never tells of its end. */
const PILL_TIME = 2500;

/**
 * The pause in milliseconds comes before the step. A promise that the step returns is awaited too.
 */
type Step = [pause: number, step: () => unknown];

interface Props {
  /** Another pair gets a row of its own. */
  legs: Legs;
  onLevelUpPress: () => void;
  /** The level that each pair of legs is just growing to before the user's eyes. It outlives the row. */
  growing: Map<Legs['id'], number>;
  /** A level has become available before the user's eyes. */
  onLevelUpAvailableAnimationFinished: () => void;
}

/** How far a pair is on its way to the next level. What battles have added since grows while the user looks on. */
export function LevelProgress({ legs, growing, onLevelUpPress, onLevelUpAvailableAnimationFinished }: Props) {
  const { next_level: next } = legs;
  const isFocused = useIsFocused();
  // What the user has seen so far, which may lag behind the record until the steps have caught up.
  const [shown, setShown] = useState(next);
  const [gain, setGain] = useState(0);
  // Both must be unlocked, so the button waits for the announcement and does not appear while the
  // bar is still growing.
  const isReady = next?.status === 'unlocked' && shown?.status === 'unlocked';
  const fill = useSharedValue(next ? getLevelFraction(next) : 0);
  const swelling = useSharedValue(0);
  // Resolves the promise of the pill now in flight. It does nothing until the first pill starts.
  const endPill = useRef(() => {});

  // An effect event calls the callback of the latest render, so a new function from the parent
  // does not restart the steps.
  const tell = useEffectEvent(() => onLevelUpAvailableAnimationFinished());
  // Progress can only be compared within one level: from 7 to 8 is a gain of 1. After a level up
  // the numbers differ, the gain is 0 and the bar jumps to its new place.
  const getGain = useEffectEvent(() =>
    next && shown?.number === next.number ? next.progress - shown.progress : 0,
  );
  // The effect depends on these plain values, since a record read again may be a new object with
  // the same contents.
  const { number, progress = 0, threshold = 0, status } = next ?? {};
  useEffect(() => {
    // Whoever returns from a battle sees what it has brought.
    if (!isFocused) return;
    const level = next;
    const added = getGain();
    // True when an earlier run for this very level never reached its end. Without a next level
    // both sides can be undefined, which is why the check below looks at level first.
    const isCutOff = level?.number === growing.get(legs.id);
    // Nothing to play: the row takes over the record at once. This also covers progress that went
    // down.
    if (!level || (added <= 0 && !isCutOff)) {
      setShown(level);
      fill.set(level ? getLevelFraction(level) : 0);
      return;
    }

    // Belongs to this run alone; its cleanup clears it, so an old run cannot go on beside a new
    // one.
    let isWanted = true;
    // Set before the first pause, so that leaving at any moment leaves a trace for the next visit.
    growing.set(legs.id, level.number);
    const growth: Step[] = [
      [400, () => swelling.set(withTiming(1, { duration: 300 }))],
      [
        300,
        () => {
          setGain(added);
          const end = new Promise<void>((resolve) => {
            endPill.current = resolve;
          });
          // Whichever comes first goes on. If the pill finishes after the time is up, resolving
          // its promise again has no effect.
          return Promise.race([end, sleep(PILL_TIME)]);
        },
      ],
      [
        50,
        () => {
          setGain(0);
          fill.set(withTiming(getLevelFraction(level), { duration: 300 }));
          // Takes the new progress but keeps the old status, so the amount counts up now and the
          // button still waits. From here on the gain is 0, and a visit cut off later replays only
          // the announcement.
          setShown((before) => ({ ...level, status: before?.status ?? 'locked' }));
        },
      ],
      [1500, () => swelling.set(withTiming(0, { duration: 200 }))],
    ];
    // The button is let in first. The entry is deleted before the parent is told, so a later visit
    // does not tell again.
    const announcement: Step[] = [
      [600, () => setShown(level)],
      [
        0,
        () => {
          growing.delete(legs.id);
          if (level.status === 'unlocked') tell();
        },
      ],
    ];
    const run = async () => {
      // Whoever left after the growth, and returns, still learns what it has brought.
      for (const [pause, step] of added > 0 ? [...growth, ...announcement] : announcement) {
        // The check follows the pause because the user may have left during it. Nothing of an
        // abandoned run is executed after that.
        await sleep(pause);
        if (!isWanted) return;
        await step();
      }
    };
    void run();
    // Takes the pill away and lets the bar shrink at once, but leaves shown alone. If progress
    // goes from 5 to 6 and reaches 7 while the first pill flies, the next run starts from 5 and
    // shows +2.
    return () => {
      isWanted = false;
      setGain(0);
      swelling.set(0);
    };
    // A record that was only read again changes nothing.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isFocused, number, progress, threshold, status]);

  const swollen = useAnimatedStyle(() => ({
    transform: [{ scaleY: interpolate(swelling.get(), [0, 1], [1, SWOLLEN / SLIM]) }],
  }));
  // The figures appear and fade together with the swelling, so they are invisible at rest.
  const amount = useAnimatedStyle(() => ({ opacity: swelling.get() }));

  return (
    <View style={styles.row}>
      <Text allowFontScaling={false} style={styles.level} testID={heroScreen.levelText}>
        <FormattedMessage {...nftParamNames.level} values={{ level: legs.level }} />
      </Text>
      <View style={styles.progress}>
        <Animated.View style={swollen}>
          <LevelProgressBar key={legs.level} value={fill} isDisabled={!next} />
        </Animated.View>
        <Animated.View style={[styles.amount, amount]}>
          <View style={[styles.figures, leftToRight]}>
            <NftBattleIcon size={10} />
            <AnimatedAmount
              toValue={shown?.progress ?? 0}
              midValuesCount={0}
              textComponent={TextStyles.CalloutM}
            />
            <TextStyles.Footnote style={styles.dim}>
              <FormattedMessage {...messages.label} values={{ max: threshold }} />
            </TextStyles.Footnote>
          </View>
        </Animated.View>
      </View>
      {!next && (
        <Button
          type={ButtonType.SECONDARY}
          size={ButtonSize.SMALL}
          color={ButtonColor.DARK}
          disabled
          onPress={() => undefined}
        >
          <FormattedMessage {...messages.maxLevel} />
        </Button>
      )}
      {isReady && (
        <Animated.View style={entrance({ duration: 300, delay: 300 })}>
          <GlowingButton
            size={ButtonSize.SMALL}
            color={ButtonColor.WHITE}
            glowColor={Colors.white}
            glowMaxRadius={12}
            onPress={onLevelUpPress}
          >
            <FormattedMessage {...messages.levelUp} />
          </GlowingButton>
        </Animated.View>
      )}
      {gain > 0 && (
        <Animation
          source={lazyAnimations.levelProgressPill}
          texts={{ 'Text (Number)': `+${gain}` }}
          autoPlay
          onFinish={() => endPill.current()}
          style={styles.pill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    height: rem(42),
    paddingHorizontal: rem(12),
    borderRadius: rem(8),
    backgroundColor: Colors.white5,
  },
  level: { ...TextStyles.HeroFont, color: Colors.white, fontSize: rem(14), lineHeight: rem(19.6) },
  progress: { flex: 1, justifyContent: 'center' },
  amount: { position: 'absolute', end: rem(8), pointerEvents: 'none' },
  figures: { flexDirection: 'row', alignItems: 'center', gap: rem(2) },
  dim: { color: Colors.white60 },
  pill: { position: 'absolute', bottom: rem(16), left: 0, right: 0, height: rem(84), pointerEvents: 'none' },
});
