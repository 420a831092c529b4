/*
 * Picks at most one strip to show under a product: the note on steps, the limited offer with its
 * countdown, or the product's own highlight caption. The tests run in that order and the first
 * match returns, so their order decides which note wins when a product carries several marks. A
 * product with none of them gets no strip.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useLimitedJar } from '../../../hooks/useLimitedJar';
import type { JarProduct } from '../../../model/records';
import { OfferTimer } from 'src/Nft/components/OfferTimer';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { StarIcon } from './StarIcon';

const messages = {
  steppers: {
    id: 'Grow.components.shared.JarProductView.Footer.steppers',
    defaultMessage: 'Percentage based on your verified daily steps',
  },
  limited: {
    id: 'Grow.components.shared.JarProductView.Footer.limited',
    defaultMessage: 'Limited offer for',
  },
};

/** What is special about a product, if anything is. */
export function Footer({ product }: { product: JarProduct }) {
  const { score_cap, available_till, highlight_caption } = product;
  const { showTimer } = useLimitedJar();
  // The dark colour goes by available_till, not by the branch that calls this. A product with both
  // score_cap and available_till therefore shows the steps note in dark purple.
  const caption = (text: ReactNode) => (
    <TextStyles.CalloutM style={[styles.text, !!available_till && styles.dark]}>{text}</TextStyles.CalloutM>
  );

  // A score_cap of 0 counts as none and falls through to the tests below.
  if (score_cap)
    return <View style={styles.strip}>{caption(<FormattedMessage {...messages.steppers} />)}</View>;
  // The caption stays when showTimer is off; just the countdown goes.
  if (available_till) {
    return (
      <View style={styles.strip}>
        {caption(<FormattedMessage {...messages.limited} />)}
        {showTimer && (
          <View style={styles.timer}>
            <OfferTimer endsAt={available_till} />
          </View>
        )}
      </View>
    );
  }
  if (!highlight_caption) return null;
  return (
    <View style={styles.strip}>
      <StarIcon />
      {caption(highlight_caption)}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    paddingHorizontal: rem(8),
    paddingVertical: rem(6),
  },
  text: { flexShrink: 1, textAlign: 'center' },
  dark: { color: Colors.darkPurple },
  timer: { paddingHorizontal: rem(6), borderRadius: rem(6), backgroundColor: Colors.black },
});
