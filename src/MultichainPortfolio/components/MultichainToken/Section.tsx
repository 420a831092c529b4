/*
 * Puts a heading over a rounded card that holds the children. The card's gap sets the space
 * between them, so they need no margins of their own, and a child that renders nothing adds no
 * space.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

/** A card under its title. */
export const Section = ({ title, children }: { title: ReactNode; children: ReactNode }) => (
  <View style={styles.section}>
    <TextStyles.TitleS role="heading">{title}</TextStyles.TitleS>
    <View style={styles.card}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: rem(12), paddingHorizontal: rem(16) },
  card: { gap: rem(16), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
});
