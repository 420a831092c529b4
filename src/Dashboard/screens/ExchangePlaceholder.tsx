/*
 * Draws a page that announces swapping: a heading, a large picture, a line of text, a "coming
 * soon" image and a request to be notified. It keeps no state of its own; NotificationRequest is
 * handed its texts and does the rest.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import comingSoon from 'assets/images/coming_soon.webp';
import exchange from 'assets/images/home/exchange.webp';
import { LinearGradient } from 'platform/gradient';
import { pinkGradient, rem, TextStyles } from 'src/shared/design';
import { tradeScreen } from 'src/shared/testIds';
import { BottomBackground } from 'src/shared/ui/Background/BottomBackground';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Heading } from 'src/shared/ui/Heading';
import { NotificationRequest } from 'src/shared/ui/NotificationRequest/NotificationRequest';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';
import { BackBar } from '../components/BackBar';
import { circlingArrows } from 'src/shared/ui/circlingArrows';

/**
 * The comingSoon text is never drawn as such. It is the spoken label of an image, so it should say
 * the same as the picture does.
 */
const messages = {
  heading: { id: 'Dashboard.screens.ExchangePlaceholder.messages.heading', defaultMessage: 'Swap' },
  description: {
    id: 'Dashboard.screens.ExchangePlaceholder.messages.description',
    defaultMessage: 'Swap ROZIV into{br}other assets',
  },
  comingSoon: {
    id: 'Dashboard.screens.ExchangePlaceholder.messages.comingSoon',
    defaultMessage: 'Coming soon',
  },
};

/**
 * Passed whole to NotificationRequest, so the keys have to stay the ones it reads.
 */
const notificationMessages = {
  heading: {
    id: 'Dashboard.screens.ExchangePlaceholder.notificationMessages.heading',
    defaultMessage: 'Notify me',
  },
  caption: {
    id: 'Dashboard.screens.ExchangePlaceholder.notificationMessages.caption',
    defaultMessage: 'We’ll tell you when it’s ready',
  },
  action: {
    id: 'Dashboard.screens.ExchangePlaceholder.notificationMessages.action',
    defaultMessage: 'Turn on',
  },
  thanks: {
    id: 'Dashboard.screens.ExchangePlaceholder.notificationMessages.thanks',
    defaultMessage: 'Thanks! We’ll let you know when this feature is launched!',
  },
};

/** Stands in for trading while that is switched off. */
export function ExchangePlaceholder() {
  // The label of an image must be a plain string, which formatMessage returns, while
  // FormattedMessage would give an element.
  const { formatMessage } = useIntl();
  // Added to the padding of the column, so the last item clears the system bar: with an inset of
  // 34 the padding is 34 plus rem(24), and with none it is rem(24).
  const { bottom } = useSafeAreaInsets();
  // The large picture is decoration and is hidden from screen readers. The second image carries
  // words, so it is made accessible, with a role and a label.
  return (
    <View style={styles.screen}>
      <BackBar />
      <Heading.Layout>
        <Heading.Tab icon={<ExchangeRoundIcon />}>
          <FormattedMessage {...messages.heading} />
        </Heading.Tab>
      </Heading.Layout>
      <View style={[styles.column, { paddingBottom: bottom + rem(24) }]}>
        <BottomBackground />
        <View style={styles.stage}>
          <FastImage
            source={exchange}
            resizeMode="contain"
            aria-hidden
            style={styles.exchange}
            testID={tradeScreen.backgroundImage}
          />
        </View>
        <TextStyles.TitleM style={styles.description} testID={tradeScreen.title}>
          <FormattedMessage {...messages.description} />
        </TextStyles.TitleM>
        <FastImage
          source={comingSoon}
          accessible
          role="img"
          aria-label={formatMessage(messages.comingSoon)}
          style={styles.comingSoon}
          testID={tradeScreen.comingSoon}
        />
        <NotificationRequest messages={notificationMessages} style={styles.request} />
      </View>
    </View>
  );
}

/**
 * The disc beside the heading, with a 17 by 16 icon centred on a pink gradient.
 */
const ExchangeRoundIcon = () => (
  <LinearGradient colors={pinkGradient} style={styles.disc}>
    <StrokedIcon size={[17, 16]} {...circlingArrows} />
  </LinearGradient>
);

/**
 * The disc is round because its radius of 16 is half its side of 32. The stage asks for 65% of the
 * column's height but may shrink, which leaves room on a short screen for the text and the request
 * below it. The picture is limited to the height of that stage, and "contain" keeps its
 * proportions when the limit applies, so it gets smaller and is not squeezed.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(32),
    height: rem(32),
    borderRadius: rem(16),
  },
  column: { flex: 1, alignItems: 'center' },
  stage: { height: '65%', flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  exchange: { width: rem(584), height: rem(406), maxHeight: '100%' },
  description: { marginHorizontal: rem(16), textAlign: 'center' },
  comingSoon: { width: rem(298), height: rem(31), marginTop: rem(16) },
  request: { marginTop: rem(32), marginHorizontal: rem(16) },
});
