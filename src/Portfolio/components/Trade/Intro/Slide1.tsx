/*
 * Draws the first slide of the introduction, a title with a logo line above a picture that rises
 * into place. The rising picture is a component of its own, which other slides use with their own
 * children. It nests two animated views, one for the rise and one for the pulse, because both
 * animate transform and would replace each other on a single view.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import asset from 'assets/images/trade/asset.webp';
import { buildSettings } from 'platform/buildSettings';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { OrderlyLogo } from '../OrderlyLogo';

const messages = {
  title: { id: 'Portfolio.components.Trade.Intro.Slide1.title', defaultMessage: 'Trade is here' },
  poweredBy: { id: 'Portfolio.components.Trade.Intro.Slide1.poweredBy', defaultMessage: 'Powered by' },
};

interface RisingProps {
  /** Afterwards it grows and shrinks without end. */
  isPulsing?: boolean;
  /** Room below the picture. */
  paddingBottom?: number;
  /**
   * Drawn over the picture and inside the rising view, so they travel up with it.
   */
  children?: ReactNode;
}

/** Rises from below, a little too far at first. */
export const Rising = ({ isPulsing, paddingBottom, children }: RisingProps) => (
  <Animated.View style={[styles.middle, motion.rise, { paddingBottom }]}>
    <Animated.View style={[styles.asset, isPulsing && motion.pulse]}>
      <FastImage source={asset} resizeMode="contain" aria-hidden style={styles.picture} />
    </Animated.View>
    {children}
  </Animated.View>
);

export function Slide1() {
  return (
    <View style={styles.slide}>
      <View style={styles.texts}>
        <TextStyles.TitleL role="heading">
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleL>
        <View style={styles.row}>
          <TextStyles.Footnote style={styles.faint}>
            <FormattedMessage {...messages.poweredBy} />
          </TextStyles.Footnote>
          <OrderlyLogo />
        </View>
      </View>
      <Rising isPulsing />
    </View>
  );
}

/**
 * The rise passes its mark by 40 at 1200 ms and is back at 0 at 1500 ms; the fill mode keeps the
 * picture off its place before the start. The pulse waits 2000 ms and so begins after the rise is
 * over. It alternates, so two passes of 3500 ms grow the picture and bring it back to scale 1,
 * which is where an E2E run stops.
 */
const motion = css.create({
  rise: {
    animationName: {
      from: { transform: [{ translateY: 800 }] },
      '80%': { transform: [{ translateY: -40 }] },
      to: { transform: [{ translateY: 0 }] },
    },
    animationDuration: 1500,
    animationTimingFunction: 'ease-in-out',
    animationFillMode: 'both',
  },
  pulse: {
    animationName: { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 1.16 }] } },
    animationDelay: 2000,
    animationDuration: 3500,
    animationDirection: 'alternate',
    animationTimingFunction: 'linear',
    animationIterationCount: buildSettings.isE2E ? 2 : 'infinite',
  },
});

/**
 * The picture is centred in middle, so padding below moves it up by half that amount. It may
 * shrink on a low screen, and contain keeps its proportions.
 */
const styles = StyleSheet.create({
  slide: { flex: 1, paddingTop: rem(70) },
  texts: { alignItems: 'center', gap: rem(6) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(4) },
  faint: { color: Colors.white80 },
  middle: { flex: 1, maxHeight: rem(430), alignItems: 'center', justifyContent: 'center' },
  asset: { width: rem(300), height: rem(304), flexShrink: 1 },
  picture: { width: '100%', height: '100%' },
});
