import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { handSwipeHint } from 'assets/lottie/handSwipeHint';
import { mirrored } from 'libs/design-kit/mirrored';
import { Animation } from 'platform/animation';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

// What the cards of a slides screen are made of. A card can't scroll, so its texts grow only a little.

const MAX_GROWTH = 1.2;

interface TextProps {
  text: MessageDescriptor;
}

export const Heading = ({ text }: TextProps) => (
  <TextStyles.TitleL role="heading" maxFontSizeMultiplier={MAX_GROWTH}>
    <FormattedMessage {...text} />
  </TextStyles.TitleL>
);

/** A smaller heading, for long titles. */
export const SubHeading = ({ text }: TextProps) => (
  <TextStyles.TitleM role="heading" maxFontSizeMultiplier={MAX_GROWTH}>
    <FormattedMessage {...text} />
  </TextStyles.TitleM>
);

export const Caption = ({ text }: TextProps) => (
  <TextStyles.BodyL maxFontSizeMultiplier={MAX_GROWTH} style={styles.caption}>
    <FormattedMessage {...text} />
  </TextStyles.BodyL>
);

/** Takes the room that the texts leave, from edge to edge of the card. Its children lie over it. */
export const Illustration = ({ source, children }: { source: number; children?: ReactNode }) => (
  <View style={styles.illustration}>
    <FastImage source={source} resizeMode="contain" style={styles.picture} />
    {children}
  </View>
);

export const SwipeAnimation = () => (
  <Animation source={handSwipeHint} autoPlay loop style={[styles.hint, mirrored]} />
);

export const SwipeContainer = ({ atEnd = false, children }: { atEnd?: boolean; children: ReactNode }) => (
  <View style={[styles.corner, atEnd ? styles.atEnd : styles.atStart]}>{children}</View>
);

/** Ends every slide but the last. */
export const SwipeHint = ({ atEnd }: { atEnd?: boolean }) => (
  <>
    <View style={styles.hintRoom} />
    <SwipeContainer atEnd={atEnd}>
      <SwipeAnimation />
    </SwipeContainer>
  </>
);

const styles = StyleSheet.create({
  caption: { marginTop: rem(12), color: Colors.white80 },
  illustration: { flex: 1, justifyContent: 'center', marginHorizontal: rem(-24), pointerEvents: 'box-none' },
  picture: { position: 'absolute', width: '100%', height: '100%', pointerEvents: 'none' },
  hintRoom: { height: rem(64) },
  corner: { position: 'absolute', bottom: rem(32), opacity: 0.4, pointerEvents: 'none' },
  atStart: { start: 0 },
  atEnd: { end: 0 },
  hint: { height: rem(80), aspectRatio: 1.5 },
});
