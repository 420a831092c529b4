/*
 * Stacks the picture with its tags above a block of texts. What is not a text, background or
 * footer goes on to `CardImage` as it came; a footer, if given, takes the place of the footnote.
 */
import { StyleSheet, View } from 'react-native';
import { TextStyles } from '../TextStyles';
import { rem } from '../units';
import { CardImage } from './CardImage';
import { CardLine } from './CardLine';
import type { CardLayoutProps } from './types';

/** A tall card with its texts below the picture. */
export const CardL = ({
  title,
  subtitle,
  footnote,
  backgroundColor,
  renderFooter,
  ...image
}: CardLayoutProps) => (
  <View style={[styles.card, { backgroundColor }]}>
    <CardImage {...image} style={styles.image} tagsStyle={styles.tags} />
    <View style={styles.texts}>
      <CardLine as={TextStyles.Title1} line={title} numberOfLines={2} />
      <CardLine as={TextStyles.BodyM} line={subtitle} numberOfLines={3} style={styles.subtitle} />
      {renderFooter ? (
        renderFooter()
      ) : (
        <CardLine as={TextStyles.FootnoteCaps} line={footnote} numberOfLines={999} style={styles.footnote} />
      )}
    </View>
  </View>
);

/**
 * The card's height is fixed and the picture has `flex: 1`, so it gets what the texts leave: a
 * further line of text makes the picture lower, not the card higher.
 */
const styles = StyleSheet.create({
  card: { width: '100%', height: rem(444), borderRadius: rem(16), overflow: 'hidden' },
  image: { flex: 1 },
  tags: { position: 'absolute', top: rem(20), start: rem(16), end: rem(16), flexDirection: 'row' },
  texts: { paddingTop: rem(16), paddingBottom: rem(20), paddingHorizontal: rem(16) },
  subtitle: { marginTop: rem(2) },
  footnote: { marginTop: rem(12) },
});
