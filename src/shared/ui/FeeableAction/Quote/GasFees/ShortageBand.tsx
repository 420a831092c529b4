/*
 * Lays out a title and the spendable amount on a gradient band. The caller brings the wording as
 * message descriptors, and the band fills in the amount and the bold style.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { Tokens } from 'src/utils/decimal';
import { chunk } from '../../../chunk';

interface Props {
  /**
   * `title` is formatted without values, so `{amount}` and `<Bold>` can be used in `available`
   * only.
   */
  messages: Record<'title' | 'available', MessageDescriptor>;
  /** What there is to spend. */
  amount: Tokens;
}

/** The yellow strip under a fee that the balance doesn't cover. */
export const ShortageBand = ({ messages, amount }: Props) => (
  <LinearGradient
    colors={['rgba(247, 207, 81, 1)', 'rgba(229, 170, 54, 1)']}
    start={leftMiddle}
    end={rightMiddle}
    style={styles.band}
  >
    <TextStyles.CalloutM style={styles.text}>
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutM>
    <TextStyles.Footnote style={styles.text}>
      <FormattedMessage {...messages.available} values={{ amount, Bold }} />
    </TextStyles.Footnote>
  </LinearGradient>
);

/**
 * Sets the same colour as the text around it, so that the amount differs in weight and not in
 * colour.
 */
const Bold = chunk(TextStyles.CalloutM, { color: Colors.darkPurple });

/**
 * When the two texts don't fit side by side, the second wraps below the first.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    columnGap: rem(12),
    paddingHorizontal: rem(16),
    paddingVertical: rem(8),
  },
  text: { color: Colors.darkPurple },
});
