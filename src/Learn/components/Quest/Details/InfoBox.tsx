/*
 * Draws a small box with a caption above its value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

/**
 * Both texts are nodes, so a caller can pass translated messages as elements. The style is applied
 * last and can override the box's own, such as its share of a row.
 */
interface Props {
  placeholder: ReactNode;
  text: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const InfoBox = ({ placeholder, text, style }: Props) => (
  <View style={[styles.box, style]}>
    <TextStyles.FootnoteCaps style={styles.placeholder}>{placeholder}</TextStyles.FootnoteCaps>
    <TextStyles.TitleS>{text}</TextStyles.TitleS>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: rem(4), padding: rem(12), borderRadius: rem(12), backgroundColor: Colors.white5 },
  placeholder: { color: Colors.white60 },
});
