/*
 * Assembles the fee card from the quote, the balance and the state of the ad. `useDiscountAd` runs
 * the ad and reports through the events that the parent hands in, and its results form one `offer`
 * for either layout. Whether the balance covers the quote then picks both the band at the bottom
 * and the border, so these two agree.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { Colors, rem } from 'src/shared/design';
import type { Quote } from 'src/shared/relayer/metaApi';
import { getProcessing } from 'src/shared/relayer/metaSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { rewardsScreen } from 'src/shared/testIds/rewardsScreen';
import { GradientBorderedView } from '../../../GradientBorderedView';
import type { FeeableActionConfigs } from '../../types';
import { BALANCE_DECIMAL_PLACES, useBalances } from '../../useBalances';
import { FeeCard } from '../FeeCard';
import { CompactContent } from './CompactContent';
import { Content } from './Content';
import { Debug } from './Debug';
import { Discount } from './Discount';
import { Footer } from './Footer';
import { Promo } from './Promo';
import { useDiscountAd, type AdEvents } from './useDiscountAd';

/**
 * Props that the component doesn't name end up in `events` and go to `useDiscountAd`. A new prop
 * with another purpose has to be named in the parameter list.
 */
interface Props extends AdEvents {
  quote: Quote;
  /**
   * Used here only for the balance check.
   */
  configs?: FeeableActionConfigs;
  /** A run or a cancellation is under way. */
  processing: boolean;
  /**
   * False disables the offer in the compact layout and removes it in the other one.
   */
  canReduceGas: boolean;
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The relayer's fee, and the ads that lower it. */
export const GasFees = memo(function GasFees({
  quote,
  configs,
  processing,
  canReduceGas,
  compact = false,
  style,
  ...events
}: Props) {
  const { reading, available, isAvailableForQuote } = useBalances(BALANCE_DECIMAL_PLACES, configs);
  // Called here and not beside the button, so that a closed or counted ad is still reported when
  // no offer is drawn.
  const { adState, isLoading, play } = useDiscountAd(quote, events);
  // Halfway through a run the balance lacks what has been paid of this very quote. It was covered at the swipe.
  const isCovered = useAppSelector(getProcessing) || !reading.isKnown || isAvailableForQuote(quote);
  // `play` decides by itself whether a press starts an ad or gives one up, so the layouts need a
  // single handler.
  const offer = { quote, processing, loading: isLoading, onPress: play };

  return (
    <FeeCard style={style} testID={rewardsScreen.gasFeeContainer}>
      <Debug adState={adState} />
      {compact ? (
        <CompactContent {...offer} canReduceGas={canReduceGas} />
      ) : (
        <>
          <Content quote={quote} />
          {canReduceGas && <Discount {...offer} />}
        </>
      )}
      {isCovered ? <Promo /> : <Footer available={available} />}
      {isCovered ? (
        <GradientBorderedView
          colors={['#B920FF', Colors.pink]}
          startPoint={leftMiddle}
          endPoint={rightMiddle}
          borderRadius={12}
          style={[StyleSheet.absoluteFill, styles.border]}
        />
      ) : (
        <View style={[StyleSheet.absoluteFill, styles.border, styles.warning]} />
      )}
    </FeeCard>
  );
});

/**
 * The border is drawn last and fills the whole card. Without `pointerEvents: 'none'` it would take
 * the presses meant for the ad button.
 */
const styles = StyleSheet.create({
  border: { borderWidth: 1, pointerEvents: 'none' },
  warning: { borderRadius: rem(12), borderColor: Colors.yellow30 },
});
