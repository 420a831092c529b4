import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { useFrameSize } from 'platform/frame';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { DESIGN_WIDTH } from 'src/shared/hooks/useIsNarrow';
import { CardMotif } from './HomeCard';

/** The row of tags on the card of a poll or topic. */
export const TagRow = ({ isSpread = true, children }: { isSpread?: boolean; children: ReactNode }) => (
  <View style={[styles.tags, isSpread && styles.spread]}>{children}</View>
);

/** What a poll or topic is about. It leaves the card's end to the picture. */
export const Content = ({ title, description }: { title?: string; description?: string }) => (
  <View style={styles.content}>
    {!!title && <TextStyles.TitleM>{title}</TextStyles.TitleM>}
    {!!description && <TextStyles.BodyM style={styles.description}>{description}</TextStyles.BodyM>}
  </View>
);

interface MotifProps {
  uri: string;
  height?: DimensionValue;
  /** The most that the picture's height can be, on a screen of full width. */
  largest: number;
}

/** The picture of a poll or topic. It stays whole: beside a long text, or on a narrow screen, it is smaller. */
export function ProposalMotif({ uri, height = '100%', largest }: MotifProps) {
  const maxHeight = largest * Math.min(1, useFrameSize().width / DESIGN_WIDTH);
  return <CardMotif source={{ uri }} ratio={1} style={[{ height, maxHeight, marginEnd: 0 }, mirrored]} />;
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: rem(8) },
  spread: { justifyContent: 'space-between' },
  content: { flexGrow: 1, alignItems: 'flex-start', gap: rem(4), marginTop: rem(12), marginBottom: rem(16) },
  description: { maxWidth: '62%', color: Colors.white80 },
});
