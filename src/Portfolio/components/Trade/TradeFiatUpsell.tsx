/*
 * Lays out a card icon beside a title and a description, which arrive as ready nodes. The row is
 * built once and then returned bare or inside a gradient border, so both forms keep the same
 * content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { Colors, Icon, IconSize, IconType, TextStyles, rem } from 'src/shared/design';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';

interface Props {
  title: ReactNode;
  description: ReactNode;
  /**
   * Leaves out the card's padding, border and background, so the surroundings have to supply
   * whatever of these they need.
   */
  noContainer?: boolean;
}

/**
 * Shared by the badge and the card, so that both gradients run the same way, from the middle of
 * the left edge to that of the right.
 */
const across = { startPoint: leftMiddle, endPoint: rightMiddle };

/** Tells of what a balance doesn't cover, or offers more. */
export function TradeFiatUpsell({ title, description, noContainer = false }: Props) {
  const offer = (
    <View style={styles.row}>
      <GradientBorderedView colors={['#B920FF', Colors.pink]} {...across} style={styles.badge}>
        <Icon type={IconType.CARD} size={IconSize.BIG} />
      </GradientBorderedView>
      <View style={styles.texts}>
        <TextStyles.CalloutL>{title}</TextStyles.CalloutL>
        <TextStyles.Footnote>{description}</TextStyles.Footnote>
      </View>
    </View>
  );
  if (noContainer) return offer;
  return (
    <GradientBorderedView colors={[Colors.lightPurple, Colors.pink]} {...across} style={styles.card}>
      {offer}
    </GradientBorderedView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  card: {
    padding: rem(14),
    borderWidth: 1,
    borderRadius: rem(16),
    backgroundColor: 'rgba(60, 12, 92, 0.7)',
  },
  badge: {
    width: rem(50),
    height: rem(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: rem(25),
    backgroundColor: '#3C0C5C',
    boxShadow: '0 0 16px rgba(255, 13, 117, 0.45)',
  },
  texts: { flexShrink: 1, gap: rem(4) },
});
