/*
 * Lays out a captioned list whose entries are pressable rows with a chevron at the end. The
 * caption and the rows take their bottom line from the same style, so a change to it moves them
 * all together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type TouchableOpacityProps } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { ForwardChevron } from '../Security/ForwardChevron';

/** A caption over rows, each between two lines. */
export const Rows = ({
  caption,
  children,
  testID,
}: {
  caption: ReactNode;
  children: ReactNode;
  testID?: string;
}) => (
  <View testID={testID}>
    <View style={styles.lined}>
      <TextStyles.FootnoteCaps role="heading" style={styles.caption}>
        {caption}
      </TextStyles.FootnoteCaps>
    </View>
    {children}
  </View>
);

/**
 * The remaining props are spread last, so a caller's `style` replaces the row's own styles instead
 * of adding to them. The role is 'button' unless the caller names another, such as 'link'.
 */
export const Row = ({ role = 'button', children, ...props }: TouchableOpacityProps) => (
  <TouchableOpacity role={role} activeOpacity={0.7} style={[styles.lined, styles.row]} {...props}>
    <TextStyles.CalloutL style={styles.label}>{children}</TextStyles.CalloutL>
    <ForwardChevron color={Colors.white60} />
  </TouchableOpacity>
);

/**
 * The label takes the free width, which pushes the chevron to the far edge.
 */
const styles = StyleSheet.create({
  lined: { borderBottomWidth: rem(1), borderColor: Colors.white10 },
  caption: { color: Colors.white60, marginBottom: rem(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12), paddingVertical: rem(16) },
  label: { flex: 1 },
});
