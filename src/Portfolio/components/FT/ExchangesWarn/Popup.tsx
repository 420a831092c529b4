/*
 * Draws the body of a popup that warns about exchanges which may miss a transfer, and records that
 * the reader went on. The sizes of panel, pattern and picture all derive from the frame's width.
 * The order of the children is the order of painting: pattern, fade, picture, then texts.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import pattern from 'assets/images/promo/pattern_top.webp';
import warning from 'assets/images/send/exchanges_warning.webp';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { useUnrecognizedMetaTxnsOnboarding } from '../../../hooks/Send/useUnrecognizedMetaTxnsOnboarding';

const messages = {
  title: { id: 'Portfolio.components.FT.ExchangesWarn.Popup.title', defaultMessage: 'To keep in mind!' },
  body: {
    id: 'Portfolio.components.FT.ExchangesWarn.Popup.body',
    defaultMessage:
      'Some exchanges, like ByBit, may not recognize this transfer. Check the receiving wallet’s requirements before proceeding. Sending your tokens may result in a permanent loss of funds.',
  },
  cta: { id: 'Portfolio.components.FT.ExchangesWarn.Popup.cta', defaultMessage: 'Continue' },
};

/**
 * Width divided by height. A panel 368 wide gets a pattern about 268 high.
 */
const PATTERN_RATIO = 1.372;
/** Into the colour that the panel has where the pattern ends. */
const PATTERN_FADE = ['rgba(25, 10, 50, 0)', 'rgb(25, 10, 50)'] as const;

/** Warns once, before a relayed transfer to somebody who is no user of the wallet. */
export function ExchangesWarn({ close }: PopupBodyProps) {
  const { completeOnboarding } = useUnrecognizedMetaTxnsOnboarding();
  // In a frame 400 wide the panel is 368, and the square picture, at 0.6 of that, is 220.8.
  const width = useFrameSize().width * 0.92;
  // Shared by the pattern and its fade, so that the gradient covers exactly the image. The fade
  // stays clear for the first 40% of the height and is opaque at the bottom edge.
  const patternPlace = [styles.pattern, { width, height: width / PATTERN_RATIO }];
  // The onboarding is completed only through this button; closing the popup in another way does
  // not run this function.
  const accept = () => {
    close();
    completeOnboarding();
  };

  return (
    <LinearGradient colors={['rgba(39, 10, 77, 1)', 'rgba(14, 10, 28, 1)']} style={[styles.panel, { width }]}>
      <FastImage source={pattern} aria-hidden style={patternPlace} />
      <LinearGradient colors={PATTERN_FADE} locations={[0.4, 1]} style={patternPlace} />
      <FastImage
        source={warning}
        aria-hidden
        style={[styles.picture, { width: width * 0.6, height: width * 0.6 }]}
      />
      <View style={styles.texts}>
        <TextStyles.TitleM role="heading" style={styles.title}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleM>
        <TextStyles.BodyM style={styles.body}>
          <FormattedMessage {...messages.body} />
        </TextStyles.BodyM>
        <Button color={ButtonColor.WHITE} onPress={accept}>
          <FormattedMessage {...messages.cta} />
        </Button>
      </View>
    </LinearGradient>
  );
}

/**
 * The pattern is absolute and takes no room, so the picture starts near the panel's top. The
 * negative margin draws the texts 20 units up over the picture's lower edge.
 */
const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: rem(20), borderTopRightRadius: rem(20), overflow: 'hidden' },
  pattern: { position: 'absolute' },
  picture: { alignSelf: 'center', marginTop: rem(16) },
  texts: { gap: rem(12), marginTop: rem(-20), paddingHorizontal: rem(16), paddingBottom: rem(24) },
  title: { textAlign: 'center' },
  body: { marginBottom: rem(12), textAlign: 'center', color: Colors.white80 },
});
