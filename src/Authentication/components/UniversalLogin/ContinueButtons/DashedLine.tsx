/*
 * Draws a dashed rule that shares the free width of a row with its neighbours. The stroke is 2
 * thick and centred at y 1, so it exactly fills the height of 2.
 */
import { StyleSheet, View } from 'react-native';
import { Line, Svg } from 'react-native-svg';
import { Colors } from 'src/shared/design';

/** Takes all the width that its row gives it. */
export const DashedLine = () => (
  <View style={styles.box}>
    <Svg width="100%" height={2}>
      <Line
        x1={0}
        y1={1}
        x2="100%"
        y2={1}
        stroke={Colors.white10}
        strokeWidth={2}
        strokeLinejoin="round"
        strokeDasharray="2 6"
      />
    </Svg>
  </View>
);

const styles = StyleSheet.create({ box: { flex: 1, height: 2 } });
