/*
 * Joins the promo fee and the promos left in one card, and reports the applied discount once,
 * shortly after mounting.
 */
import { memo, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from 'src/shared/design';
import type { Quote } from 'src/shared/relayer/metaApi';
import { FeeCard } from '../FeeCard';
import { Content } from './Content';
import { Promos } from './Promos';

interface Props {
  quote: Quote;
  /** A run or a cancellation is under way. */
  processing: boolean;
  onDiscountApplied: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * In milliseconds, counted from mounting.
 */
const NOTICE_DELAY = 500;

/** The relayer's fee for users who still have discounted transactions. */
export const PromoGasFees = memo(function PromoGasFees({
  quote,
  processing,
  onDiscountApplied,
  style,
}: Props) {
  // Calls the callback of the latest render, so a new one from the parent neither goes stale nor
  // restarts the timer.
  const tellApplied = useEffectEvent(onDiscountApplied);
  useEffect(() => {
    const timer = setTimeout(() => tellApplied(), NOTICE_DELAY);
    // Without this, a card that goes away within the delay would still report a discount.
    return () => clearTimeout(timer);
  }, []);
  return (
    <FeeCard style={style}>
      <View style={styles.card}>
        <Content quote={quote} />
        <Promos quote={quote} loading={processing} />
      </View>
    </FeeCard>
  );
});

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.white10 },
});
