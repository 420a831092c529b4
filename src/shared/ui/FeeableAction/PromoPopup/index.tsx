/*
 * Draws the card that announces a discount before the quote is shown, and takes the user's consent
 * to go on. The percentage and the count come from the quote by way of FeeableAction, and the
 * texts are filled with them. The button sits apart from the rest because useReveal holds it back
 * for a while and says when it may be pressed. Pressing it closes the card and then reports the
 * onboarding as done, which ends the wait for the quote.
 */
import { StyleSheet, View } from 'react-native';
import { FormattedMessage } from 'react-intl';
import Animated from 'react-native-reanimated';
import gift from 'assets/images/gift.webp';
import pattern from 'assets/images/pattern.webp';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonBorderRadius, ButtonColor, Colors, rem, TextStyles } from 'src/shared/design';
import { chunk } from '../../chunk';
import { FastImage } from '../../FastImage/FastImage';
import type { PopupBodyProps } from '../../PopupPresenter/PopupPresenter';
import { useReveal } from './useReveal';

/**
 * The subtitle picks its noun by the count: 1 gives "on the next 1 transaction", 3 gives "on the
 * next 3 transactions".
 */
const messages = {
  chip: { id: 'shared.ui.FeeableAction.PromoPopup.index.chip', defaultMessage: 'YOUR FREE GIFT' },
  discount: {
    id: 'shared.ui.FeeableAction.PromoPopup.index.discount',
    defaultMessage: '<headline>{discount}%</headline> OFF',
  },
  title: { id: 'shared.ui.FeeableAction.PromoPopup.index.title', defaultMessage: 'Gas fee discount' },
  subtitle: {
    id: 'shared.ui.FeeableAction.PromoPopup.index.subtitle',
    defaultMessage: 'on the next {amount} {amount, plural, one {transaction} other {transactions}}',
  },
  footnote: {
    id: 'shared.ui.FeeableAction.PromoPopup.index.footnote',
    defaultMessage: '*on selected features',
  },
  cta: { id: 'shared.ui.FeeableAction.PromoPopup.index.cta', defaultMessage: 'Continue' },
};

/**
 * FeeableAction passes 0 for both numbers while it has no quote, but it presents the card by
 * itself only when a quote has discounts left.
 */
interface Props extends PopupBodyProps {
  /** In percent. */
  discount: number;
  /** How many transactions it applies to. */
  totalDiscounts: number;
  /** Remembers that the user has seen the gift. */
  completeOnboarding: () => void;
}

/**
 * Made once, outside the component, so that drawing again hands over the same function. Its name
 * must match the headline tag in the discount message: with 20, the part "20%" takes this style
 * and " OFF" keeps the one around it.
 */
const headline = chunk(TextStyles.SecondaryHeadline);

/** The gift card that announces the gas-fee discount on the next transactions. */
export function PromoPopup({ close, discount, totalDiscounts, completeOnboarding }: Props) {
  // For 2400 ms the button is held back, then it slides for 500 ms. The flag turns true as the
  // slide starts, so the button can be pressed while it still moves. At first the style adds 50
  // above and takes 120 away below, so the card starts 70 shorter than it ends and grows during
  // the slide.
  const { isRevealed, style: reveal } = useReveal();
  const accept = () => {
    close();
    completeOnboarding();
  };
  return (
    <View style={styles.card}>
      <LinearGradient colors={['#270A4D', '#0E0A1C']} style={[StyleSheet.absoluteFill, styles.ground]} />
      <View style={styles.content}>
        <FastImage source={pattern} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        <FastImage source={gift} style={styles.gift} />
        <LinearGradient
          colors={[Colors.white5, Colors.white30]}
          start={leftMiddle}
          end={rightMiddle}
          style={styles.chip}
        >
          <TextStyles.CalloutS style={styles.chipText}>
            <FormattedMessage {...messages.chip} />
          </TextStyles.CalloutS>
        </LinearGradient>
        <TextStyles.TitleS style={styles.discount}>
          <FormattedMessage {...messages.discount} values={{ discount, headline }} />
        </TextStyles.TitleS>
        <TextStyles.CalloutL style={styles.centred}>
          <FormattedMessage {...messages.title} />
        </TextStyles.CalloutL>
        <TextStyles.BodyS style={[styles.centred, styles.subtitle]}>
          <FormattedMessage {...messages.subtitle} values={{ amount: totalDiscounts }} />
        </TextStyles.BodyS>
        <TextStyles.Footnote style={styles.centred}>
          <FormattedMessage {...messages.footnote} />
        </TextStyles.Footnote>
      </View>
      <Animated.View style={reveal}>
        <Button
          color={ButtonColor.WHITE}
          borderRadius={ButtonBorderRadius.ROUNDED_16}
          // Out of sight it must not take the focus: a browser would scroll it into view.
          disabled={!isRevealed}
          onPress={accept}
          style={styles.button}
        >
          <FormattedMessage {...messages.cta} />
        </Button>
      </Animated.View>
    </View>
  );
}

/**
 * The content's top padding leaves room for the gift, which is positioned absolutely and takes no
 * space itself. The card's hidden overflow is what cuts off the button before its reveal.
 */
const styles = StyleSheet.create({
  card: {
    width: '92%',
    paddingTop: rem(24),
    paddingBottom: rem(32),
    borderRadius: rem(20),
    boxShadow: '0 -1.4px 0 rgba(255, 255, 255, 0.1)',
    overflow: 'hidden',
  },
  ground: { borderRadius: rem(20) },
  content: { alignItems: 'center', paddingTop: rem(144), paddingBottom: rem(10) },
  gift: {
    position: 'absolute',
    top: rem(24),
    alignSelf: 'center',
    width: '60%',
    aspectRatio: 1,
  },
  chip: {
    paddingHorizontal: rem(16),
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.2)',
    borderRadius: rem(50),
  },
  chipText: { marginVertical: rem(8) },
  centred: { textAlign: 'center' },
  discount: { marginTop: rem(10), textAlign: 'center' },
  subtitle: { marginTop: rem(2) },
  button: { marginTop: rem(14), marginHorizontal: rem(16) },
});
