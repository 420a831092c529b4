/*
 * Chooses a layout by size, fills in defaults and wraps the layout in a touchable that takes the
 * presses. The props for picture, texts and footer pass through to the layout, while the tag
 * alignment is worked out here from `tagAlign` and the number of tags. The size is settled first,
 * so an unknown one renders nothing.
 */
import type { ReactElement } from 'react';
import { Image, StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { assertUnreachable } from '../assertUnreachable';
import { Colors } from '../Colors';
import { CardL } from './CardL';
import { CardM } from './CardM';
import { CardS } from './CardS';
import { CardSize, type CardLayoutProps } from './types';

interface CardProps extends Partial<Omit<CardLayoutProps, 'tagAlignment'>> {
  size: CardSize;
  /** Where a single tag sits; several spread. */
  tagAlign?: 'start' | 'end';
  onPress?: () => void;
  /** Below 1 the card dims while it is pressed. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Card({
  size,
  tags = noTags,
  tagAlign = 'start',
  backgroundColor = Colors.white10,
  renderImage = renderPicture,
  onPress,
  activeOpacity = 1,
  style,
  testID,
  ...content
}: CardProps) {
  const Layout = getLayout(size);
  if (!Layout) return null;
  const singleAlignment = tagAlign === 'end' ? 'flex-end' : 'flex-start';
  // With one tag and `tagAlign` 'end' the layout gets 'flex-end'; with two it gets
  // 'space-between', whatever `tagAlign` says. Without `onPress` the card does not take the role
  // of a button.
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      activeOpacity={activeOpacity}
      onPress={onPress}
      style={[styles.pressable, style]}
      testID={testID}
    >
      <Layout
        {...content}
        backgroundColor={backgroundColor}
        renderImage={renderImage}
        tags={tags}
        tagAlignment={tags.length === 1 ? singleAlignment : 'space-between'}
      />
    </TouchableOpacity>
  );
}

function getLayout(size: CardSize) {
  switch (size) {
    case CardSize.L:
      return CardL;
    case CardSize.M:
      return CardM;
    case CardSize.S:
    case CardSize.XS:
      return CardS;
    default:
      assertUnreachable(size);
      return undefined;
  }
}

// Both keep their identity, so that the picture is not drawn again with each new text.
const noTags: readonly ReactElement[] = [];
/**
 * Positioned absolutely, so the picture takes its size from the box that the layout gives it and
 * does not push the tags aside.
 */
const renderPicture = (uri: unknown) => (
  <Image resizeMode="cover" source={{ uri: uri as string }} style={StyleSheet.absoluteFill} />
);

const styles = StyleSheet.create({
  pressable: { width: '100%' },
});
