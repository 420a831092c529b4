import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { normalizeTags } from './normalizeTags';
import type { CardImageProps } from './types';

interface Props extends CardImageProps {
  style?: StyleProp<ViewStyle>;
  tagsStyle: StyleProp<ViewStyle>;
  /** The most tags that are shown. */
  limit?: number;
}

/** A card's picture with its tags. New texts on the card leave it alone. */
export const CardImage = memo(function CardImage({
  image,
  renderImage,
  imageOverlay,
  tags,
  tagAlignment,
  style,
  tagsStyle,
  limit,
}: Props) {
  return (
    <View style={style}>
      {renderImage(image)}
      {imageOverlay}
      {tags.length > 0 && (
        <View style={[tagsStyle, { justifyContent: tagAlignment }]}>
          {normalizeTags(tags).slice(0, limit)}
        </View>
      )}
    </View>
  );
});
