/*
 * Shows each animation in the app twice over: as a large copy that plays and can be replayed, and
 * as a strip of still copies at fixed points. `samples` holds the data, and `Player` turns one
 * entry into a shelf. Fields that describe the box stay in `Player`, while the rest are passed on
 * to `Animation` unchanged, so the moving copy and the stills get the same source, images and
 * texts.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { emojiCool } from 'assets/lottie/emojiCool';
import { emojiHeartEyes } from 'assets/lottie/emojiHeartEyes';
import { emojiMeh } from 'assets/lottie/emojiMeh';
import { emojiSad } from 'assets/lottie/emojiSad';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { loader18Dark } from 'assets/lottie/loader18Dark';
import { loader18Light } from 'assets/lottie/loader18Light';
import { loader18White } from 'assets/lottie/loader18White';
import { loadingDots } from 'assets/lottie/loadingDots';
import { rozivLoader } from 'assets/lottie/rozivLoader';
import { swipeArrows } from 'assets/lottie/swipeArrows';
import { tabGrow } from 'assets/lottie/tabGrow';
import { tabHero } from 'assets/lottie/tabHero';
import { tabHome } from 'assets/lottie/tabHome';
import { tabPlayHub } from 'assets/lottie/tabPlayHub';
import { tabPortfolio } from 'assets/lottie/tabPortfolio';
import { tabRewards } from 'assets/lottie/tabRewards';
import { Animation } from 'platform/animation';
import type { AnimationHandle, AnimationProps } from 'platform/animation/types';
import { Page, Shelf } from '../Shelf';

/**
 * The picked fields are exactly those that `Player` hands on to `Animation`. One added to the pick
 * reaches both kinds of copy by itself; one declared below is also spread into them unless
 * `Player` takes it out by name.
 */
interface Sample extends Pick<AnimationProps, 'source' | 'images' | 'loop' | 'fit' | 'texts'> {
  /**
   * Has to be unique: it is the React key of the sample, and also the shelf's heading, the large
   * copy's test id and part of the button's label.
   */
  title: string;
  /** Width by height of the box. */
  ratio?: number;
  /**
   * Colour painted behind the animation, for art that would not show up on the page's own
   * background. Without it no background is set.
   */
  ground?: string;
}

/**
 * Width by height, about 0.46. At the large copy's width of 140 this gives a height of about 303.
 */
const portrait = 375 / 812;

/**
 * A sample without `ratio` gets a square box, and one without `loop` is replayed by pressing it.
 * Some samples share an image folder, such as the two versions of the flying coins, so a change to
 * that folder shows in more than one shelf.
 */
const samples: Sample[] = [
  { title: 'loader18 white', source: loader18White, ratio: 3, loop: true, ground: 'rgb(255, 13, 117)' },
  { title: 'loader18 light', source: loader18Light, ratio: 3, loop: true },
  { title: 'loader18 dark', source: loader18Dark, ratio: 3, loop: true, ground: 'white' },
  { title: 'loading dots', source: loadingDots, ratio: 3, loop: true, fit: 'cover' },
  { title: 'swipe arrows', source: swipeArrows, loop: true },
  { title: 'tab home', source: tabHome },
  { title: 'tab portfolio', source: tabPortfolio },
  { title: 'tab grow', source: tabGrow },
  { title: 'tab rewards', source: tabRewards },
  { title: 'tab play hub', source: tabPlayHub },
  { title: 'tab hero', source: tabHero },
  { title: 'roziv loader', source: rozivLoader, images: imageFolders.rozivLoader, loop: true },
  {
    title: 'floating coins',
    source: lazyAnimations.floatingCoins,
    images: imageFolders.floatingCoins,
    loop: true,
  },
  { title: 'emoji heart eyes', source: emojiHeartEyes, loop: true },
  { title: 'emoji meh', source: emojiMeh, loop: true },
  { title: 'emoji sad', source: emojiSad, loop: true },
  { title: 'emoji cool', source: emojiCool, loop: true },
  { title: 'confetti overlay', source: lazyAnimations.confettiOverlay, ratio: 1.77, fit: 'cover' },
  {
    title: 'success',
    source: lazyAnimations.rozivSuccess,
    images: imageFolders.roziv,
    ratio: portrait,
    fit: 'cover',
  },
  {
    title: 'failure',
    source: lazyAnimations.rozivFailure,
    images: imageFolders.roziv,
    ratio: portrait,
    fit: 'cover',
  },
  { title: 'confetti', source: lazyAnimations.confetti, ratio: 2, fit: 'cover' },
  { title: 'exchange error', source: lazyAnimations.exchangeError, ratio: 134 / 115, loop: true },
  { title: 'success tick', source: lazyAnimations.successTick },
  {
    title: 'level progress pill',
    source: lazyAnimations.levelProgressPill,
    texts: { 'Text (Number)': '+3' },
    ratio: 343 / 84,
  },
  { title: 'pinch zoom hint', source: lazyAnimations.pinchZoomHint, loop: true },
  { title: 'rival search', source: lazyAnimations.rivalSearch, ratio: 187 / 227, loop: true },
  {
    title: 'tap to start',
    source: lazyAnimations.tapToStart,
    images: imageFolders.tapToStart,
    ratio: 0.58,
    loop: true,
    fit: 'cover',
  },
  {
    title: 'battle jar part 1',
    source: lazyAnimations.battleJarPart1,
    images: imageFolders.battleJarPart1,
    ratio: 600 / 1066,
  },
  {
    title: 'battle jar part 2',
    source: lazyAnimations.battleJarPart2,
    images: imageFolders.battleJarPart2,
    ratio: 600 / 1066,
  },
  {
    title: 'coins flying',
    source: lazyAnimations.coinsFlying,
    images: imageFolders.coinsFlying,
    ratio: 600 / 1066,
  },
  {
    title: 'coins flying tall',
    source: lazyAnimations.coinsFlyingTall,
    images: imageFolders.coinsFlying,
    ratio: 600 / 1800,
  },
  {
    title: 'gift box',
    source: lazyAnimations.commonBox,
    images: imageFolders.commonBox,
    ratio: portrait,
    loop: true,
    fit: 'cover',
  },
  {
    title: 'gift box opening',
    source: lazyAnimations.commonBoxOpening,
    images: imageFolders.commonBox,
    ratio: portrait,
    fit: 'cover',
  },
  {
    title: 'level up',
    source: lazyAnimations.levelUpReveal,
    images: imageFolders.levelUpReveal,
    ratio: portrait,
    loop: true,
    fit: 'cover',
  },
  {
    title: 'level up reveal',
    source: lazyAnimations.levelUpRevealOnce,
    images: imageFolders.levelUpReveal,
    ratio: portrait,
    fit: 'cover',
  },
  {
    title: 'hero gameplay',
    source: lazyAnimations.heroGameplay,
    images: imageFolders.heroGameplay,
    ratio: 343 / 480,
    loop: true,
    fit: 'cover',
  },
];

/**
 * Values of `progress` for the strip, in the order they appear from left to right. They are React
 * keys too, so they must differ from one another. The list ends at 0.75, so the strip does not
 * show an animation's final frame.
 */
const MOMENTS = [0, 0.1, 0.2, 0.35, 0.5, 0.75];

/** Plays the animation, again on a press, and shows its moments side by side. */
function Player({ title, ratio = 1, ground, ...animation }: Sample) {
  // Only the large copy gets this ref, so a press replays that one and leaves the strip as it is.
  // It is null until the copy has mounted, in which case the press does nothing.
  const view = useRef<AnimationHandle>(null);
  // The ratio sets the height, so a wide animation would be very flat at the normal width: at 140
  // a ratio of 3 leaves only about 47. From 1.5 upwards `wide` therefore comes last in the style
  // list and overrides the width. A ratio of 134 / 115, about 1.17, keeps the 140.
  return (
    <Shelf title={title}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Play ${title}`}
        onPress={() => view.current?.play()}
      >
        <Animation
          {...animation}
          ref={view}
          autoPlay
          testID={title}
          style={[styles.stage, { aspectRatio: ratio, backgroundColor: ground }, ratio >= 1.5 && styles.wide]}
        />
      </Pressable>
      <View style={styles.strip}>
        {MOMENTS.map((progress) => (
          <Animation
            key={progress}
            {...animation}
            progress={progress}
            style={[styles.moment, { aspectRatio: ratio, backgroundColor: ground }]}
          />
        ))}
      </View>
    </Shelf>
  );
}

export default function Animations() {
  // All samples are mounted together, each with one playing copy and six stills, so every added
  // sample costs seven more animations on this page.
  return (
    <Page>
      {samples.map((sample) => (
        <Player key={sample.title} {...sample} />
      ))}
    </Page>
  );
}

/**
 * `moment` has no width of its own: the six stills divide the strip equally after its five gaps of
 * 4 are taken off. On a strip 320 wide each gets 50, and its height follows from the sample's
 * ratio.
 */
const styles = StyleSheet.create({
  stage: { width: 140, overflow: 'hidden' },
  wide: { width: '100%' },
  strip: { flexDirection: 'row', gap: 4 },
  moment: { flex: 1, overflow: 'hidden' },
});
