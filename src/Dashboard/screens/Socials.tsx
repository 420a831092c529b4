/*
 * Lists the social networks as cards under a picture, each opening its link and counting the
 * press. The fixed table networks gives the order, texts and icons, while the addresses come from
 * useExternalLinks and decide which cards appear. The card name joins it all: it is the key of the
 * link, the React key, the test id and the value in the event.
 */
import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import discordIcon from 'assets/images/home/discord.webp';
import redditIcon from 'assets/images/home/reddit.webp';
import hero from 'assets/images/home/socials.webp';
import telegramIcon from 'assets/images/home/telegram.webp';
import twitterIcon from 'assets/images/home/twitter.webp';
import { analytics } from 'src/shared/analytics/analytics';
import { socialEvent } from 'src/shared/analytics/socialEvents';
import { rem } from 'src/shared/design';
import { useExtraBottomPadding } from 'src/shared/hooks/useExtraBottomPadding';
import { useExternalLinks } from 'src/shared/links/linkTables';
import { homeScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { BackBar } from '../components/BackBar';
import { SocialCardView } from '../components/SocialCardView';

const title = {
  text: { id: 'Dashboard.screens.Socials.title.text', defaultMessage: 'Social' },
};

/**
 * Each network's texts use the same two keys, cta and heading, because the list reads them without
 * knowing which network it draws.
 */
const twitter = {
  cta: { id: 'Dashboard.screens.Socials.twitter.cta', defaultMessage: 'Follow us on' },
  heading: { id: 'Dashboard.screens.Socials.twitter.heading', defaultMessage: 'Twitter' },
};

const discord = {
  cta: { id: 'Dashboard.screens.Socials.discord.cta', defaultMessage: 'Join our server' },
  heading: { id: 'Dashboard.screens.Socials.discord.heading', defaultMessage: 'Discord' },
};

const reddit = {
  cta: { id: 'Dashboard.screens.Socials.reddit.cta', defaultMessage: 'Connect with our community on' },
  heading: { id: 'Dashboard.screens.Socials.reddit.heading', defaultMessage: 'Reddit' },
};

const telegram = {
  cta: { id: 'Dashboard.screens.Socials.telegram.cta', defaultMessage: 'Get updates on' },
  heading: { id: 'Dashboard.screens.Socials.telegram.heading', defaultMessage: 'Telegram' },
};

/**
 * The order here is the order on the screen. A new entry also needs its name among the external
 * links and in the homeScreen test ids. Without as const, card would widen to string and could no
 * longer index those two by known names.
 */
const networks = [
  { card: 'twitter', texts: twitter, icon: twitterIcon },
  { card: 'discord', texts: discord, icon: discordIcon },
  { card: 'reddit', texts: reddit, icon: redditIcon },
  { card: 'telegram', texts: telegram, icon: telegramIcon },
] as const;

export function Socials() {
  const { formatMessage } = useIntl();
  const links = useExternalLinks();
  // useExtraBottomPadding is a hook although it is called inside the JSX, so it must run on every
  // render: no early return or condition may come before it.
  return (
    <View style={styles.screen}>
      <BackBar title={formatMessage(title.text)} />
      <ScrollView contentContainerStyle={[styles.list, useExtraBottomPadding()]}>
        <FastImage source={hero} aria-hidden style={styles.hero} testID={homeScreen.heroImage} />
        {networks.map(({ card, texts, icon }) => {
          // A network without an address is left out rather than drawn as a dead card. If reddit
          // has none, the other three keep their order and no gap remains.
          const url = links[card];
          return url ? (
            <SocialCardView
              key={card}
              {...{ url, icon }}
              cta={formatMessage(texts.cta)}
              heading={formatMessage(texts.heading)}
              onOpenLink={() => analytics.trackEvent(socialEvent.CTA_CLICKED, { card })}
              testID={homeScreen[card]}
            />
          ) : null;
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The height of the picture follows from its width: 330 wide gives 330 / 2.2 = 150 high.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { paddingHorizontal: rem(16), paddingTop: rem(24) },
  hero: { width: '100%', aspectRatio: 2.2, marginBottom: rem(8), borderRadius: rem(16) },
});
