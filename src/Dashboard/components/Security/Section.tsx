/*
 * Puts a heading above a group of children at a fixed gap. The children are wrapped in Presence
 * while the heading stays outside it, so Presence handles the children alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { Presence } from './Presence';

export const Section = ({ heading, children }: { heading: ReactNode; children: ReactNode }) => (
  <View style={styles.section}>
    <TextStyles.FootnoteCaps role="heading" style={styles.heading}>
      {heading}
    </TextStyles.FootnoteCaps>
    <Presence>{children}</Presence>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: rem(12) },
  heading: { color: Colors.white60 },
});
