import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { rem } from 'src/shared/design';
import { BarChart } from '../BarChart/BarChart';
import { Period } from './Period';
import { useData } from './useData';

export const Chart = memo(function Chart({ period }: { period: Period }) {
  return (
    <View style={styles.chart}>
      <BarChart data={useData()[period]} width={useFrameSize().width - 2 * rem(16)} height={220} />
    </View>
  );
});

const styles = StyleSheet.create({ chart: { marginTop: rem(10) } });
