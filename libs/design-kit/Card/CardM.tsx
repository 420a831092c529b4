/*
 * Puts the picture and the texts side by side in equal halves. Footnote, title and subtitle form
 * one group at the top, and the footer, if there is one, is pushed to the lower edge.
 */
import { StyleSheet, View } from 'react-native';
import { TextStyles } from '../TextStyles';
import { rem } from '../units';
import { CardImage } from './CardImage';
import { CardLine } from './CardLine';
import type { CardLayoutProps } from './types';

/** A wide card, as high as its texts, with the picture beside them. */
export const CardM = ({
  title,
  subtitle,
  footnote,
  backgroundColor,
  renderFooter,
  ...image
}: CardLayoutProps) => (
  <View style={[styles.card, { backgroundColor }]}>
    <CardImage {...image} style={styles.half} tagsStyle={styles.tags} />
    <View style={[styles.half, styles.texts]}>
      <View>
        <CardLine as={TextStyles.FootnoteCaps} line={footnote} numberOfLines={1} />
        <CardLine as={TextStyles.Title3} line={title} numberOfLines={3} style={styles.line} />
        <CardLine as={TextStyles.BodyM} line={subtitle} numberOfLines={2} style={styles.line} />
      </View>
      {renderFooter?.()}
    </View>
  </View>
);

/**
 * `tags` sets no `flexDirection`, so the tags form a column and `justifyContent` works from top to
 * bottom: a single tag with 'flex-end' sits at the bottom, 12 points above the picture's edge.
 */
const styles = StyleSheet.create({
  card: { width: '100%', flexDirection: 'row', borderRadius: rem(16), overflow: 'hidden' },
  half: { flex: 1 },
  tags: {
    position: 'absolute',
    top: rem(12),
    bottom: rem(12),
    start: rem(12),
    end: rem(12),
    alignItems: 'flex-start',
  },
  texts: { justifyContent: 'space-between', paddingHorizontal: rem(16), paddingVertical: rem(12) },
  line: { marginTop: rem(2) },
});
