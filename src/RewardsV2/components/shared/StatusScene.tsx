/*
 * Fills the screen with a playing animation and lays the texts and the caller's content over its
 * lower end. The texts stand in a polite live region, so a screen reader tells of a changed status
 * without breaking off what it is saying.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { imageFolders } from 'assets/lottie/imageFolders';
import { Animation } from 'platform/animation';
import type { AnimationProps } from 'platform/animation/types';
import { useFrameSize } from 'platform/frame';
import { Colors, TextStyles, rem } from 'src/shared/design';

interface Props {
  animation: AnimationProps['source'];
  title: MessageDescriptor;
  subtitle: MessageDescriptor;
  children: ReactNode;
}

/**
 * Below this the animation is lifted; at exactly 720 it stays in place.
 */
const SHORT_PHONE_HEIGHT = 720;

/** A whole screen that tells how a purchase stands. */
export function StatusScene({ animation, title, subtitle, children }: Props) {
  const isShort = useFrameSize().height < SHORT_PHONE_HEIGHT;
  // The inset is padding, which keeps the texts above the system's bar but doesn't move the
  // absolutely placed animation, so that still reaches the edge.
  return (
    <View style={[styles.scene, { paddingBottom: useSafeAreaInsets().bottom }]}>
      <Animation
        source={animation}
        images={imageFolders.roziv}
        autoPlay
        fit="cover"
        style={[StyleSheet.absoluteFill, isShort && styles.lifted]}
      />
      <View style={styles.block} aria-live="polite">
        <TextStyles.TitleM role="heading" style={styles.title}>
          <FormattedMessage {...title} />
        </TextStyles.TitleM>
        <TextStyles.BodyS style={styles.subtitle}>
          <FormattedMessage {...subtitle} />
        </TextStyles.BodyS>
        {children}
      </View>
    </View>
  );
}

/**
 * `lifted` overrides just the top of `absoluteFill`. In a scene 640 high the top moves to -224
 * while the bottom stays, so the box is 864 high and its middle rises from 320 to 208.
 */
const styles = StyleSheet.create({
  scene: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.darkPurple },
  // The coin in the animation's middle makes way for the texts.
  lifted: { top: '-35%' },
  block: { gap: rem(12), padding: rem(16), paddingBottom: rem(24) },
  title: { textAlign: 'center' },
  subtitle: { marginBottom: rem(20), textAlign: 'center', color: Colors.white80 },
});
