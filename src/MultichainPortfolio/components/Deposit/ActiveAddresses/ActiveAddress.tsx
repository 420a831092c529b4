/*
 * Shows one network's address as a card, with a placeholder in it while the address is loading.
 * When loading ends, a timer uncovers the card after a delay that grows with its index, so that a
 * list appears card by card. The name row and the address row get the same network and address.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { Shimmer } from 'src/shared/ui/Shimmer';
import type { NetworkRecord } from '../../../store/records';
import { AddressRow } from './AddressRow';
import { NameRow } from './NameRow';

const FILL = ['rgba(255, 255, 255, 0.08)', 'rgba(255, 255, 255, 0.03)'] as const;
/** Cards show their addresses one after another. */
const DELAY = 100;

/**
 * The rows import this as a type only, so there is no import cycle at run time although this
 * module imports them.
 */
export interface AddressProps {
  network: NetworkRecord;
  address: string;
}

interface Props extends AddressProps {
  index: number;
  isLoading: boolean;
  isMainAddress?: boolean;
}

export const ActiveAddress = memo(function ActiveAddress({
  index,
  isLoading,
  isMainAddress = false,
  ...address
}: Props) {
  // Keeps the first value for good: a card that began covered fades in, and one that had its
  // address from the start appears without animation.
  const [wasCovered] = useState(isLoading);
  const [isCovered, setCovered] = useState(isLoading);
  useEffect(() => {
    if (isLoading) return;
    // Index 1 is uncovered after 100 ms, index 3 after 300 ms. If the card unmounts or loading
    // starts again before that, the timer is cleared.
    const timer = setTimeout(() => setCovered(false), DELAY * index);
    return () => clearTimeout(timer);
  }, [index, isLoading]);

  return (
    <LinearGradient colors={FILL} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
      {isCovered ? (
        <Skeleton />
      ) : (
        <Animated.View entering={wasCovered ? FadeIn : undefined} style={styles.rows}>
          <NameRow {...address} isMainAddress={isMainAddress} />
          <AddressRow {...address} />
        </Animated.View>
      )}
    </LinearGradient>
  );
});

/** Keeps the place of the rows, and is as high. */
const Skeleton = () => (
  <View role="progressbar" aria-busy style={styles.rows}>
    <View style={styles.bones}>
      <View style={[styles.bone, styles.icon]} />
      <View style={[styles.bone, styles.text]} />
      <View style={[styles.bone, styles.button]} />
    </View>
    <View style={styles.bones}>
      <View style={[styles.bone, styles.text]} />
      <View style={[styles.bone, styles.square]} />
      <View style={[styles.bone, styles.square]} />
    </View>
    <Shimmer />
  </View>
);

/**
 * The placeholder is as high as the rows at their minimum: two lines of 56, a gap of 4 and twice 6
 * of padding make 128. Change these together with the rows' `minHeight`, or the card jumps when it
 * is uncovered.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: rem(16), borderColor: Colors.white10, overflow: 'hidden' },
  rows: { padding: rem(6), gap: rem(4), overflow: 'hidden' },
  bones: { flexDirection: 'row', alignItems: 'center', gap: rem(8), height: rem(56), padding: rem(10) },
  bone: { backgroundColor: Colors.white10 },
  icon: { width: rem(32), height: rem(32), borderRadius: rem(16) },
  text: { width: rem(120), height: rem(16), marginEnd: 'auto', borderRadius: rem(6) },
  button: { width: rem(72), height: rem(32), borderRadius: rem(10) },
  square: { width: rem(32), height: rem(32), borderRadius: rem(10) },
});
