/*
 * Draws a heading and a column of cards that each lead to another screen. The secret phrase card
 * depends on a hook; the community, intro and FAQ cards are there in any case. One helper turns a
 * card's texts, its analytics name and its destination into the props the cards share, so that a
 * press is reported the same way everywhere before it navigates. The picture, the test id and the
 * FAQ's description are added at each card.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import introPicture from 'assets/images/home/card-intro.webp';
import secretPicture from 'assets/images/home/card-secret.webp';
import socialsPicture from 'assets/images/home/card-socials.webp';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { TextStyles, rem } from 'src/shared/design';
import { useAppNavigation, type Destination } from 'src/shared/navigation/appNavigation';
import { homeScreen } from 'src/shared/testIds';
import { useShowSecretPhrasePromo } from '../../hooks/useShowSecretPhrasePromo';
import { AboutCardView, FAQCard } from './aboutCards';

/**
 * Message descriptors stay outside the component as plain literals: they are the same on each
 * render, and only `formatMessage` depends on the user's language.
 */
const heading = {
  text: {
    id: 'Dashboard.components.Dashboard.AboutCardsListView.heading.text',
    defaultMessage: 'Learn more about $ROZIV',
  },
};

const secret = {
  heading: {
    id: 'Dashboard.components.Dashboard.AboutCardsListView.secret.heading',
    defaultMessage: 'Protect your crypto',
  },
  cta: { id: 'Dashboard.components.Dashboard.AboutCardsListView.secret.cta', defaultMessage: 'Learn more' },
};

/**
 * Its shape is also the type of the texts that `getProps` takes, so a field added here becomes
 * required of the other cards too.
 */
const join = {
  heading: {
    id: 'Dashboard.components.Dashboard.AboutCardsListView.join.heading',
    defaultMessage: 'Join our community',
  },
  cta: { id: 'Dashboard.components.Dashboard.AboutCardsListView.join.cta', defaultMessage: 'Learn more' },
};

const intro = {
  heading: {
    id: 'Dashboard.components.Dashboard.AboutCardsListView.intro.heading',
    defaultMessage: 'Missed the intro?',
  },
  cta: {
    id: 'Dashboard.components.Dashboard.AboutCardsListView.intro.cta',
    defaultMessage: 'Rewatch it now',
  },
};

/**
 * Has a `desc` besides the common fields. `getProps` ignores it, and the FAQ card formats it
 * separately.
 */
const faq = {
  heading: {
    id: 'Dashboard.components.Dashboard.AboutCardsListView.faq.heading',
    defaultMessage: 'FAQs and learning',
  },
  desc: {
    id: 'Dashboard.components.Dashboard.AboutCardsListView.faq.desc',
    defaultMessage: 'Learn more about $ROZIV and crypto',
  },
  cta: { id: 'Dashboard.components.Dashboard.AboutCardsListView.faq.cta', defaultMessage: 'Learn more' },
};

/** The section that closes the column. */
export function AboutCardsListView() {
  const { formatMessage } = useIntl();
  const { navigate } = useAppNavigation();
  // Read on every render, before any branch, as hooks must be; only the drawing of the card is
  // conditional.
  const showsSecret = useShowSecretPhrasePromo();

  // The rest parameter keeps a route and its params together as one typed tuple. For the secret
  // card, `destination` is 'SeedPhraseImprove' with `{ source: 'dashboard' }`; for the community
  // card it is 'Socials' alone.
  const getProps = (texts: typeof join, card: string, ...destination: Destination) => ({
    heading: formatMessage(texts.heading),
    cta: formatMessage(texts.cta),
    handlePress() {
      // `card` is the name analytics receives, and it may differ from the route: the secret card
      // reports 'seed_phrase_change' but opens 'SeedPhraseImprove'.
      analytics.trackEvent(dashboardEvent.SECONDARY_CTA_CLICKED, { card });
      navigate(...destination);
    },
  });

  return (
    <View>
      <TextStyles.TitleS role="heading" style={styles.heading}>
        {formatMessage(heading.text)}
      </TextStyles.TitleS>
      {showsSecret && (
        <AboutCardView
          {...getProps(secret, 'seed_phrase_change', 'SeedPhraseImprove', { source: 'dashboard' })}
          img={secretPicture}
          testID={homeScreen.protectYourCryptoCard}
        />
      )}
      <AboutCardView
        {...getProps(join, 'socials', 'Socials')}
        img={socialsPicture}
        testID={homeScreen.communityCard}
      />
      <AboutCardView
        {...getProps(intro, 'onboarding', 'Onboarding')}
        img={introPicture}
        testID={homeScreen.missedTheIntroCard}
      />
      <FAQCard
        {...getProps(faq, 'faq', 'FAQ')}
        description={formatMessage(faq.desc)}
        testID={homeScreen.aboutCardFaq}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: rem(16), marginTop: rem(24), marginBottom: rem(8) },
});
