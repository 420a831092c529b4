/*
 * Places a large crown beside a title and a fainter body text, both supplied by the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import crown from 'assets/images/hero/crown_big.webp';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/** The crown of whoever has every level, beside what it says. */
export const Crowned = ({ title, body }: { title: ReactNode; body: ReactNode }) => (
  <View style={styles.row}>
    <FastImage source={crown} resizeMode="contain" style={styles.crown} />
    <View style={styles.texts}>
      <TextStyles.TitleS>{title}</TextStyles.TitleS>
      <TextStyles.Footnote style={styles.body}>{body}</TextStyles.Footnote>
    </View>
  </View>
);

/**
 * The negative margins let the crown reach past the row's start and bottom edges. Of its 147 by
 * 125 it takes up 137 by 116 in the layout, so the row is lower than the picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingEnd: rem(16) },
  crown: { width: rem(147), height: rem(125), marginStart: -rem(10), marginBottom: -rem(9) },
  texts: { flex: 1, gap: rem(4), paddingVertical: rem(12) },
  body: { color: Colors.white60 },
});
