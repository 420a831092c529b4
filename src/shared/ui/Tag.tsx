/*
 * Draws a one-line pill whose `tagStyle` picks a ground colour for the box and a foreground shared
 * by the icon and the title. The purple style also lays a gradient over the plain ground; it comes
 * first in the box, so the content is drawn on top. A title comes either as ready text or as a
 * message descriptor, which is formatted with its `values`.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, Icon, TextStyles, rem, type IconType } from 'src/shared/design';
import { Painted } from './Painted';

export enum TagStyle {
  SEMIWHITE,
  DARK,
  GOLD,
  PURPLE,
}

export const purpleGradient = ['#d8425b', '#7a0087'] as const;

const configs = {
  [TagStyle.SEMIWHITE]: { background: Colors.white10, foreground: Colors.white },
  [TagStyle.DARK]: { background: Colors.darkPurple30, foreground: Colors.white },
  [TagStyle.GOLD]: { background: Colors.yellow, foreground: Colors.darkPurple },
  [TagStyle.PURPLE]: { background: Colors.mediumPurple, foreground: Colors.white },
};

export const getConfigByStyle = (style: TagStyle) => configs[style];

/**
 * A function receives the chunks inside a tag of the message and wraps them, for example to make a
 * word bold.
 */
type Values = Record<string, ReactNode | ((chunks: ReactNode[]) => ReactNode)>;

export interface TagProps {
  title: string | (MessageDescriptor & { values?: Values });
  tagStyle: TagStyle;
  uppercase?: boolean;
  /**
   * Wins over `leftComponent` when both are given, and is drawn in the style's foreground; a
   * component gets no colour from here.
   */
  leftIcon?: IconType;
  /** Stands in the icon's place. */
  leftComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A small label on a card. */
export function Tag({
  title,
  tagStyle,
  uppercase = false,
  leftIcon,
  leftComponent,
  style,
  testID,
}: TagProps) {
  const { background, foreground } = getConfigByStyle(tagStyle);
  return (
    <View style={[styles.tag, { backgroundColor: background }, style]} testID={testID}>
      {tagStyle === TagStyle.PURPLE && <Painted paint={purpleGradient} style={StyleSheet.absoluteFill} />}
      {(leftIcon || leftComponent) && (
        <View>{leftIcon ? <Icon type={leftIcon} color={foreground} /> : leftComponent}</View>
      )}
      <TextStyles.CalloutM
        numberOfLines={1}
        style={[styles.title, { color: foreground }, uppercase && styles.uppercase]}
      >
        {typeof title === 'string' ? title : <FormattedMessage {...title} />}
      </TextStyles.CalloutM>
    </View>
  );
}

/**
 * `flexShrink` on the title and `maxWidth` on the tag make a long title end in an ellipsis instead
 * of pushing the tag out of its parent.
 */
const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: rem(6),
    minHeight: rem(28),
    maxWidth: '100%',
    paddingHorizontal: rem(12),
    borderRadius: rem(100),
    overflow: 'hidden',
  },
  title: { flexShrink: 1 },
  uppercase: { textTransform: 'uppercase' },
});
