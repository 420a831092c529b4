/*
 * Confirms that the orders are placed, with the token's icon in a ring, and uses the moment to
 * offer a top-up. What the balance did not cover goes into the upsell hook, which returns the
 * texts, the loading flag and the action for the card and its button. The same remainder decides
 * who draws the frame around that card. Closing is left to the parent.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import circle from 'assets/images/trade/circle.webp';
import { Button, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useTradeFiatUpsell } from '../../hooks/Trade/useTradeFiatUpsell';
import { TokenIcon } from '../FT/TokenIcon';
import { TopUpButton } from './TopUpButton';
import { TradeFiatUpsell } from './TradeFiatUpsell';

/**
 * Exported because the loading screen shows the same heading once a trade has become slow. A
 * change of its token placeholder has to be made there too.
 */
export const messages = {
  heading: {
    id: 'Portfolio.components.Trade.RequestStateSuccess.heading',
    defaultMessage: '{token} trade in progress',
  },
  caption: {
    id: 'Portfolio.components.Trade.RequestStateSuccess.caption',
    defaultMessage: 'It might take a few minutes to complete.{br}We will let you know when it is done',
  },
  captionNotEnabled: {
    id: 'Portfolio.components.Trade.RequestStateSuccess.captionNotEnabled',
    defaultMessage: 'It might take a few minutes to complete',
  },
  close: { id: 'Portfolio.components.Trade.RequestStateSuccess.close', defaultMessage: 'Close' },
};

interface Props {
  /**
   * The symbol appears in the heading and goes to the upsell hook; the icon's address may be
   * missing and is handed on as it is.
   */
  purchase: { symbol: string; iconUrl?: string };
  /** What the balance did not cover, of the bought token. */
  fiatRemaining: number;
  /** Without notifications nobody can promise to tell. */
  shouldRequestNotification: boolean;
  /**
   * Called by the last button alone. Topping up does not call it.
   */
  onClose: () => void;
}

/** The exchange has the orders. */
export function RequestStateSuccess({ purchase, fiatRemaining, shouldRequestNotification, onClose }: Props) {
  // Called on every render, even with no remainder, since the upsell is shown in both cases.
  const upsell = useTradeFiatUpsell(fiatRemaining, purchase.symbol);
  // Shrinks ring and icon together: 227 with 90 units, or 160 with 64, which keeps the icon at
  // about two fifths of the ring.
  const isNarrow = useIsNarrow();
  // The frame is drawn by exactly one side. With a remainder of 0 or less the card gets
  // noContainer and the panel style surrounds card and button; with 25 left the card frames itself
  // and the panel is off. Both conditions must stay the same, or there would be two frames or
  // none.
  return (
    <View style={styles.column}>
      <View style={styles.middle}>
        <View style={[styles.ring, isNarrow && styles.smallRing]}>
          <FastImage source={circle} aria-hidden style={StyleSheet.absoluteFill} />
          <TokenIcon iconUrl={purchase.iconUrl} size={isNarrow ? 64 : 90} />
        </View>
        <TextStyles.TitleM role="heading" style={styles.text}>
          <FormattedMessage {...messages.heading} values={{ token: purchase.symbol }} />
        </TextStyles.TitleM>
        <TextStyles.BodyS style={[styles.text, styles.caption]}>
          <FormattedMessage
            {...(shouldRequestNotification ? messages.captionNotEnabled : messages.caption)}
          />
        </TextStyles.BodyS>
      </View>
      <View style={[styles.upsell, fiatRemaining <= 0 && styles.panel]}>
        <TradeFiatUpsell
          title={upsell.title}
          description={upsell.description}
          noContainer={fiatRemaining <= 0}
        />
        <TopUpButton loading={upsell.loading} onPress={() => upsell.open('TradeSuccessState')} />
      </View>
      <Button type={ButtonType.TERTIARY} onPress={onClose}>
        <FormattedMessage {...messages.close} />
      </Button>
    </View>
  );
}

/**
 * The small ring comes second in the style list and so overrides width and height, while the
 * centring stays from the first.
 */
const styles = StyleSheet.create({
  column: { flex: 1, gap: rem(12) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: rem(10) },
  ring: { width: rem(227), height: rem(227), alignItems: 'center', justifyContent: 'center' },
  smallRing: { width: rem(160), height: rem(160) },
  text: { textAlign: 'center' },
  caption: { color: Colors.white80 },
  upsell: { gap: rem(16), padding: rem(16) },
  // A remainder's card draws its own frame.
  panel: { borderRadius: rem(16), backgroundColor: Colors.white5 },
});
