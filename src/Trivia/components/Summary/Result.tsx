/*
 * Lays out the card that closes a round: a title, an optional heading, a pill with the score and a
 * footnote. It keeps no state and looks nothing up. The caller passes the texts together with the
 * numbers, which lets one layout serve different outcomes.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { GlowCard } from '../shared/GlowCard';

interface Props {
  /**
   * All four are required. `statistics` is formatted with `correct`, `total` and a `Bold` tag, so
   * a new wording can use those names.
   */
  messages: Record<'title' | 'questions' | 'statistics' | 'footnote', MessageDescriptor>;
  /**
   * A node that is ready to show, not a descriptor. Without it neither the line nor its gap
   * appears.
   */
  heading?: ReactNode;
  /**
   * Printed as given: 3 of 10 reads 3/10.
   */
  correct: number;
  total: number;
}

/** How many questions were answered right. */
export const Result = ({ messages, heading, correct, total }: Props) => (
  <GlowCard style={styles.card}>
    <TextStyles.TitleM role="heading" style={styles.centred}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    {heading && <TextStyles.BodyS style={[styles.centred, styles.dim]}>{heading}</TextStyles.BodyS>}
    <LinearGradient
      colors={[Colors.white5, 'rgba(255, 255, 255, 0.2)']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.pill}
    >
      <TextStyles.CalloutL style={styles.label}>
        <FormattedMessage {...messages.questions} />
      </TextStyles.CalloutL>
      <TextStyles.TitleS style={styles.dim}>
        <FormattedMessage
          {...messages.statistics}
          values={{ correct, total, Bold: chunk(TextStyles.TitleS) }}
        />
      </TextStyles.TitleS>
    </LinearGradient>
    <TextStyles.Footnote style={[styles.centred, styles.footnote]}>
      <FormattedMessage {...messages.footnote} />
    </TextStyles.Footnote>
  </GlowCard>
);

/**
 * The label may shrink, so a long translation wraps instead of pushing the score out of the pill.
 */
const styles = StyleSheet.create({
  card: { gap: rem(10), padding: rem(20), boxShadow: '0 4px 24px rgba(48, 237, 246, 0.4)' },
  centred: { textAlign: 'center' },
  dim: { color: Colors.white80 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: rem(12),
    paddingVertical: rem(8),
    paddingHorizontal: rem(16),
    borderWidth: 1,
    borderColor: Colors.white30,
    borderRadius: rem(12),
  },
  label: { flexShrink: 1 },
  footnote: { marginTop: rem(10), color: Colors.white80 },
});
