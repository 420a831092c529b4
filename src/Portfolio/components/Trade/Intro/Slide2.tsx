/*
 * Shows two token icons sliding in over the rising picture, with a heading and a switch for the
 * agreement below. The switch is controlled: its value comes in through the props and a change
 * goes back to the parent, so nothing is remembered here. The tokens are children of the rising
 * view, so they move up with it while they slide in from the sides.
 */
import type { ComponentProps } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { LoadsAhead } from 'platform/picture/LoadsAhead';
import { getTokenMetadataBySymbol } from 'src/shared/chain/tokens/tokensSelectors';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { useAppSelector } from 'src/shared/store/hooks';
import { Switch } from 'src/shared/ui/Switch';
import { TokenIcon } from '../../FT/TokenIcon';
import { Rising } from './Slide1';

/**
 * The agreement is used twice, as the visible text and as the switch's accessibility label, so a
 * screen reader hears what is being agreed to.
 */
const messages = {
  agreementHeader: {
    id: 'Portfolio.components.Trade.Intro.Slide2.agreementHeader',
    defaultMessage: 'Buy or sell some of the most popular tokens on NEAR',
  },
  agreement: {
    id: 'Portfolio.components.Trade.Intro.Slide2.agreement',
    defaultMessage:
      'By proceeding with the use of this feature, I acknowledge that this is a third-party API feature',
  },
};

interface Props {
  /**
   * The parent has to feed back the value from onSwitchChange, or the switch will not stay in its
   * new position.
   */
  switchValue: boolean;
  onSwitchChange: (value: boolean) => void;
}

/** Asks the user to know whose service it is. */
export function Slide2({ switchValue, onSwitchChange }: Props) {
  const { formatMessage } = useIntl();
  // A narrow screen gets icons of 64 in place of 90, and padding that lifts the picture. The
  // tokens are placed absolutely at the bottom edge, so the padding does not lift them.
  const isNarrow = useIsNarrow();
  return (
    <View style={styles.slide}>
      <Rising paddingBottom={isNarrow ? rem(56) : 0}>
        {/* They start beside the screen, where a browser would not load them yet. */}
        <LoadsAhead value>
          <Token
            symbol={TokenSymbol.ROZIV}
            size={isNarrow ? 64 : 90}
            style={[styles.first, motion.fromStart]}
          />
          <Token
            symbol={TokenSymbol.NEAR}
            size={isNarrow ? 64 : 90}
            style={[styles.second, motion.fromEnd]}
          />
        </LoadsAhead>
      </Rising>
      <TextStyles.TitleS role="heading" style={styles.header}>
        <FormattedMessage {...messages.agreementHeader} />
      </TextStyles.TitleS>
      <View style={styles.card}>
        <TextStyles.Footnote style={styles.text}>
          <FormattedMessage {...messages.agreement} />
        </TextStyles.Footnote>
        <Switch
          value={switchValue}
          onValueChange={onSwitchChange}
          accessibilityLabel={formatMessage(messages.agreement)}
        />
      </View>
    </View>
  );
}

interface TokenProps {
  symbol: string;
  size: number;
  /**
   * Carries both the resting place and the slide animation, which is what sets one token apart
   * from the other.
   */
  style: ComponentProps<typeof Animated.View>['style'];
}

/** Slides in from its side of the screen. */
function Token({ symbol, size, style }: TokenProps) {
  // The metadata may be missing. The animated view is rendered all the same and stays empty until
  // there is an icon URL, so a late icon appears wherever the slide has got to.
  const iconUrl = useAppSelector(getTokenMetadataBySymbol(symbol))?.icon_url;
  return (
    <Animated.View aria-hidden style={[styles.token, style]}>
      {iconUrl && <TokenIcon iconUrl={iconUrl} size={size} />}
    </Animated.View>
  );
}

/**
 * The distance is signed: -800 starts to the left of the resting place and 800 to the right. The
 * duration and easing match those of the rise, so both movements end together after 1500 ms. The
 * fill mode holds the token at its starting point until the animation begins.
 */
const slideFrom = (translateX: number) =>
  ({
    animationName: { from: { transform: [{ translateX }] }, to: { transform: [{ translateX: 0 }] } },
    animationDuration: 1500,
    animationTimingFunction: 'ease-in-out',
    animationFillMode: 'both',
  }) as const;

/**
 * The signs go with left and right in the styles below. Swapping one without the other would send
 * the tokens across the picture.
 */
const motion = css.create({ fromStart: slideFrom(-800), fromEnd: slideFrom(800) });

/**
 * The header's automatic top margin takes up the free height, which keeps the heading and the card
 * at the bottom. In the card the text has flex 1, so it wraps beside the switch and does not push
 * it out.
 */
const styles = StyleSheet.create({
  // Left and right are the same in every language: from there the tokens slide in.
  token: { position: 'absolute', bottom: 0 },
  first: { left: rem(50) },
  second: { right: rem(50) },
  slide: { flex: 1, gap: rem(16), paddingTop: rem(30), paddingBottom: rem(84), paddingHorizontal: rem(16) },
  header: { textAlign: 'center', marginTop: 'auto', paddingHorizontal: rem(24) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(24),
    padding: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  text: { flex: 1, color: Colors.white60 },
});
