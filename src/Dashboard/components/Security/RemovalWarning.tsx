/*
 * Draws the warning of a removal: a red badge, a description, and a caution in two parts. The
 * caller hands over the description ready to render, but the caution as message descriptors, which
 * are formatted here.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { AlertBadge } from './AlertBadge';

interface Props {
  description: ReactNode;
  texts: Record<'cautionHeader' | 'cautionFooter', MessageDescriptor>;
}

/** The red card of both sheets that remove a method. */
export const RemovalWarning = ({ description, texts }: Props) => (
  <View style={styles.card}>
    <AlertBadge color="red" />
    <TextStyles.TitleS style={styles.description}>{description}</TextStyles.TitleS>
    <View>
      <TextStyles.CalloutS style={styles.header}>
        <FormattedMessage {...texts.cautionHeader} />
      </TextStyles.CalloutS>
      <TextStyles.Footnote style={styles.footer}>
        <FlowingMessage {...texts.cautionFooter} />
      </TextStyles.Footnote>
    </View>
  </View>
);

/**
 * Centring the items lets each child be as wide as its content, so maxWidth holds a long
 * description inside the card and makes it wrap.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: rem(20),
    padding: rem(20),
    borderRadius: rem(16),
    backgroundColor: Colors.red5,
  },
  description: { maxWidth: '100%', color: Colors.red, textAlign: 'center' },
  header: { color: Colors.white80, textAlign: 'center' },
  footer: { color: Colors.white60, textAlign: 'center' },
});
