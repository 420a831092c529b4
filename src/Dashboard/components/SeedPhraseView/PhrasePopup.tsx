/*
 * Builds a block of centred texts with optional confetti and puts the caller's content below it.
 * It only draws: opening, closing and what the buttons do belong to whoever renders it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { Confetti } from 'src/shared/ui/Confetti';

interface Props {
  title: ReactNode;
  /**
   * Left out or empty, it takes no space, as no text is drawn that would add a gap under the
   * title.
   */
  description?: ReactNode;
  hasConfetti?: boolean;
  children: ReactNode;
}

/** The body of the popups around a new phrase. Its children stand under the texts. */
export const PhrasePopup = ({ title, description, hasConfetti, children }: Props) => (
  <View role="alertdialog" style={styles.panel}>
    {hasConfetti && <Confetti />}
    <View style={styles.texts}>
      <TextStyles.TitleS role="heading" style={styles.centred}>
        {title}
      </TextStyles.TitleS>
      {description ? (
        <TextStyles.BodyM style={[styles.centred, styles.description]}>{description}</TextStyles.BodyM>
      ) : null}
    </View>
    {children}
  </View>
);

/**
 * 88% of the parent, up to `rem(343)`: were that 343, a parent 375 wide would give 330, and one
 * 400 wide (352) would be held at 343. `overflow` cuts the confetti off at the rounded corners.
 */
const styles = StyleSheet.create({
  panel: {
    width: '88%',
    maxWidth: rem(343),
    gap: rem(24),
    padding: rem(24),
    borderWidth: 1,
    borderRadius: rem(24),
    borderColor: Colors.white10,
    backgroundColor: '#23104A',
    overflow: 'hidden',
  },
  texts: { gap: rem(8) },
  centred: { textAlign: 'center' },
  description: { color: Colors.white80 },
});
