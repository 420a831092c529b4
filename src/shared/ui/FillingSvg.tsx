import { StyleSheet, View } from 'react-native';
import { Svg, type SvgProps } from 'react-native-svg';

/** A drawing as large as its parent. By itself phones would make it smaller by the parent's padding. */
export const FillingSvg = (props: SvgProps) => (
  <View style={styles.place}>
    <Svg width="100%" height="100%" {...props} />
  </View>
);

const styles = StyleSheet.create({ place: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
