/*
 * Draws a rounded label with an icon, which can carry a second, smaller pill inside its end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, rem, TextStyles, type IconType } from 'src/shared/design';

interface Props {
  children: ReactNode;
  iconType?: IconType;
  /**
   * Colours the icon and the main text alike, white by default; the embedded pill keeps its own
   * text colour.
   */
  color?: string;
  /** Stands in a smaller pill at the end. */
  embedTag?: ReactNode;
}

export const Tag = ({ children, iconType, color = Colors.white, embedTag }: Props) => (
  <View style={[styles.pill, !!embedTag && styles.holder]}>
    <Icon type={iconType} color={color} />
    <TextStyles.CalloutM style={{ color }}>{children}</TextStyles.CalloutM>
    {!!embedTag && (
      <View style={styles.embedded}>
        <TextStyles.Footnote>{embedTag}</TextStyles.Footnote>
      </View>
    )}
  </View>
);

/**
 * `holder` comes after `pill` and narrows only the end padding from 12 to 4, since `paddingEnd`
 * wins over `paddingHorizontal`. The embedded pill thus sits close to the rounded edge.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(4),
    minHeight: rem(32),
    paddingHorizontal: rem(12),
    borderRadius: rem(30),
    backgroundColor: Colors.white10,
  },
  holder: { paddingEnd: rem(4) },
  embedded: {
    paddingVertical: rem(3),
    paddingHorizontal: rem(8),
    borderRadius: rem(30),
    backgroundColor: Colors.white10,
  },
});
