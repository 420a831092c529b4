import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { Colors, rem } from 'src/shared/design';

/** A warning triangle, as large as its style says. */
export const ErrorIcon = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.icon, style]}>
    <Svg width="100%" height="100%" viewBox="0 0 150 147">
      <Path
        d="M75 24L134 123H16Z"
        fill={Colors.pink}
        stroke={Colors.pink}
        strokeWidth={30}
        strokeLinejoin="round"
      />
      <Path d="M75 50V86" stroke={Colors.white} strokeWidth={14} strokeLinecap="round" />
      <Circle cx={75} cy={111} r={8.5} fill={Colors.white} />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  icon: { width: rem(150), height: rem(147) },
});
