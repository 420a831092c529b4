import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { assertUnreachable } from './assertUnreachable';
import { Colors } from './Colors';
import { TextStyles } from './TextStyles';
import { rem } from './units';

export const TagColor = {
  DARK_BLUE: 'dark-blue',
  LIGHT_BLUE: 'light-blue',
  WHITE: 'white',
  CUSTOM: 'custom',
} as const;
export type TagColor = (typeof TagColor)[keyof typeof TagColor];

interface TagProps {
  /** Without one the tag has no plate. */
  color?: TagColor;
  /** This and `textColor` count only for a tag of the colour `CUSTOM`. */
  backgroundColor?: string;
  textColor?: string;
  icon?: ReactElement;
  iconPosition?: 'left' | 'right';
  children?: string;
  /** Goes to the label. */
  testID?: string;
}

export function Tag({
  color,
  backgroundColor,
  textColor,
  icon,
  iconPosition = 'left',
  children,
  testID,
}: TagProps) {
  const look = color && getLook(color, backgroundColor, textColor);
  return (
    <View style={[styles.tag, look && { backgroundColor: look.plate }]}>
      {icon && iconPosition === 'left' && <View>{icon}</View>}
      <TextStyles.CalloutL
        maxFontSizeMultiplier={1.4}
        numberOfLines={1}
        style={[styles.label, look && { color: look.label }]}
        testID={testID}
      >
        {children}
      </TextStyles.CalloutL>
      {icon && iconPosition === 'right' && <View>{icon}</View>}
    </View>
  );
}

function getLook(color: TagColor, plate?: string, label?: string) {
  switch (color) {
    case TagColor.DARK_BLUE:
      return { plate: Colors.darkBlue, label: Colors.white };
    case TagColor.LIGHT_BLUE:
      return { plate: Colors.lightBlue, label: Colors.white };
    case TagColor.WHITE:
      return { plate: Colors.white, label: Colors.darkBlue };
    case TagColor.CUSTOM:
      return { plate: plate || Colors.darkBlue, label: label || Colors.white };
    default:
      assertUnreachable(color);
      return undefined;
  }
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    height: rem(32),
    minWidth: rem(50),
    maxWidth: '100%',
    flexShrink: 1,
    paddingHorizontal: rem(12),
    borderRadius: rem(16),
  },
  label: { flexShrink: 1 },
});
