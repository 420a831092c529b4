import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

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

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: rem(8) },
  spread: { justifyContent: 'space-between' },
  content: { flexGrow: 1, alignItems: 'flex-start', gap: rem(4), marginTop: rem(12), marginBottom: rem(16) },
  description: { maxWidth: '62%', color: Colors.white80 },
});
