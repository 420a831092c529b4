/*
 * Draws grey shimmering shapes laid out like a grouped list, a short title bar above a few tall
 * rows for each group. It is static and marked as busy for assistive technology.
 */
import { StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import { Shimmer } from 'src/shared/ui/Shimmer';

/**
 * Each number is the count of rows under one title, so this draws three titles and six rows.
 */
const ROWS_OF_DAYS = [3, 1, 2];

/** Stands in for the days of a history. */
export const ListLoadingComponent = () => (
  <View aria-busy style={styles.days}>
    {ROWS_OF_DAYS.map((rows, day) => (
      <View key={day} style={styles.day}>
        <View style={[styles.shape, styles.title]}>
          <Shimmer />
        </View>
        {Array.from({ length: rows }, (_, row) => (
          <View key={row} style={[styles.shape, styles.row]}>
            <Shimmer />
          </View>
        ))}
      </View>
    ))}
  </View>
);

/**
 * The shimmer is clipped by the hidden overflow; without it the rounded corners would show square.
 */
const styles = StyleSheet.create({
  days: { gap: rem(20), padding: rem(16) },
  day: { gap: rem(8) },
  shape: { overflow: 'hidden', backgroundColor: Colors.white5 },
  title: { width: rem(84), height: rem(18), borderRadius: rem(9), marginBottom: rem(4) },
  row: { height: rem(68), borderRadius: rem(16) },
});
