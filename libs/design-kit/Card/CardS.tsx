/*
 * Lets the picture fill the whole card and lays a panel with title and footer over its lower part.
 * Props are named one by one instead of passed on as a rest, so subtitle and footnote don't reach
 * the memoized `CardImage`, and a change in them does not draw the picture again.
 */
import { StyleSheet, View } from 'react-native';
import { TextStyles } from '../TextStyles';
import { rem } from '../units';
import { CardImage } from './CardImage';
import { CardLine } from './CardLine';
import type { CardLayoutProps } from './types';

/** A short card whose title lies over the picture. It has room for one tag. */
export const CardS = ({
  title,
  backgroundColor,
  renderFooter,
  image,
  renderImage,
  imageOverlay,
  tags,
  tagAlignment,
}: CardLayoutProps) => (
  <View style={styles.card}>
    <CardImage
      image={image}
      imageOverlay={imageOverlay}
      limit={1}
      renderImage={renderImage}
      style={StyleSheet.absoluteFill}
      tagAlignment={tagAlignment}
      tags={tags}
      tagsStyle={styles.tags}
    />
    <View style={[styles.panel, { backgroundColor }]}>
      <CardLine as={TextStyles.CalloutL} line={title} numberOfLines={2} />
      {renderFooter?.()}
    </View>
  </View>
);

/**
 * The panel is the one child in the flow, so `flex-end` puts it at the lower edge.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    height: rem(160),
    justifyContent: 'flex-end',
    borderRadius: rem(16),
    overflow: 'hidden',
  },
  tags: { position: 'absolute', top: rem(12), start: rem(12), end: rem(12), flexDirection: 'row' },
  panel: { padding: rem(12) },
});
