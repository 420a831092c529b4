import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, IconSize, IconType, TextStyles, rem } from 'src/shared/design';

interface Props {
  title: ReactNode;
  description: ReactNode;
  noContainer?: boolean;
}

/** Tells of what a balance doesn't cover, or offers more. */
export const TradeFiatUpsell = ({ title, description, noContainer = false }: Props) => (
  <View style={[styles.row, !noContainer && styles.card]}>
    <View style={styles.badge}>
      <Icon type={IconType.CARD} size={IconSize.BIG} />
    </View>
    <View style={styles.texts}>
      <TextStyles.CalloutL>{title}</TextStyles.CalloutL>
      <TextStyles.Footnote>{description}</TextStyles.Footnote>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  card: {
    padding: rem(14),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: '#B02383',
    backgroundColor: 'rgba(60, 12, 92, 0.7)',
  },
  badge: {
    width: rem(50),
    height: rem(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: rem(25),
    borderColor: Colors.pink,
    backgroundColor: '#3C0C5C',
    boxShadow: '0 0 16px rgba(255, 13, 117, 0.45)',
  },
  texts: { flexShrink: 1, gap: rem(4) },
});
