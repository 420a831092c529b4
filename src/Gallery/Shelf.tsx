/*
 * Gives the gallery's pages a common layout: a scrolling frame, and titled groups within it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppFrame } from 'platform/frame';
import { TextStyles } from 'src/shared/design/TextStyles';

/** A scrolling page of the gallery. */
export const Page = ({ children }: { children: ReactNode }) => (
  <AppFrame>
    <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>
  </AppFrame>
);

/** Controls that belong together, under their name. */
export const Shelf = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.shelf}>
    <TextStyles.FootnoteCaps style={styles.title}>{title}</TextStyles.FootnoteCaps>
    {children}
  </View>
);

/**
 * The page's gap of 24 is twice the shelf's 12, so neighbouring shelves stay visibly apart from
 * the controls inside each.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 24 },
  shelf: { gap: 12 },
  title: { opacity: 0.6 },
});
