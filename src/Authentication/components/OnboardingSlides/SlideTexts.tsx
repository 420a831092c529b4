/*
 * Renders the heading and body of whichever slide it is given, in a vertical scroll view for texts
 * that do not fit. It gathers the values that a message may name, such as the user's name, the
 * token balance and the yearly rate, and hands them to react-intl, which uses those that occur in
 * the text. Type styles depend on the screen's width and on the edition.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, Text, type ViewStyle } from 'react-native';
import { useMaxAnnualRatePercents } from 'src/Grow/hooks/useMaxAPYProduct';
import { Colors, TextStyles, cfs, rem } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { onboarding } from 'src/shared/testIds';
import { useRazudavOnboardingSlides } from '../../flags';
import type { Slide } from './Slide';

/** The yearly interest, in percent, that is named while no jar is on offer. */
const USUAL_RATE = 12;

/**
 * react-intl calls these for tags of the same name in a message and passes what stands between
 * them. The keys must match the tags in the translations exactly, including the capital letter.
 */
const tags = {
  Strong: (text: ReactNode) => <Text style={TextStyles.BoldFont}>{text}</Text>,
  Callout: (text: ReactNode) => (
    <TextStyles.SecondaryHeadline style={styles.callout}>{text}</TextStyles.SecondaryHeadline>
  ),
};

export function SlideTexts({ slide: { heading, body } }: { slide: Slide }) {
  const account = useAccount();
  // As || also replaces 0, the text names 12 both when the rate is missing and when it is zero.
  const maxAnnualRatePercents = useMaxAnnualRatePercents() || USUAL_RATE;
  const isRazudav = useRazudavOnboardingSlides();
  const isNarrow = useIsNarrow();
  const Heading = isNarrow ? TextStyles.TitleM : TextStyles.SecondaryHeadline;
  // The razudav edition uses BodyM at every width, whereas the heading above depends on the width
  // alone.
  const Body = isRazudav || isNarrow ? TextStyles.BodyM : TextStyles.BodyL;
  // Without an account, or without launch tokens on it, the balance becomes 0, so the message
  // still gets a number to format.
  const balance = Number(account?.tge_tokens?.human ?? 0);
  return (
    <ScrollView alwaysBounceVertical={false} bounces={false} style={leavesFlings}>
      <Heading role="heading" allowFontScaling={false} testID={onboarding.onboardingLayoutHeading}>
        <FormattedMessage
          {...heading}
          values={{ username: account?.first_name ?? account?.username ?? '' }}
        />
      </Heading>
      <Body allowFontScaling={false} style={[styles.body, isRazudav && styles.quiet]}>
        <FormattedMessage {...body} values={{ balance, maxAnnualRatePercents, ...tags }} />
      </Body>
    </ScrollView>
  );
}

// A browser would take sideways moves on a scroll view for itself.
const leavesFlings = { touchAction: 'pan-y' } as ViewStyle;

/**
 * The callout is nested in the body's text, where extra line height is the way to gain room around
 * it: 14 is added to the 46.8 of the line itself.
 */
const styles = StyleSheet.create({
  body: { marginTop: rem(12) },
  quiet: { color: Colors.white80 },
  // Margins do nothing within a line of text.
  callout: { lineHeight: cfs(46.8) + rem(14) },
});
