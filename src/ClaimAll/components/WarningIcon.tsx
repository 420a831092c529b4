import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { Colors, rem } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

function WarningIcon(props: SvgProps) {
  const id = useId();
  return (
    <ScalableSvg size={[32, 32]} {...props}>
      <Defs>
        <LinearGradient id={id} x1={0} y1={0} x2={1} y2={1}>
          <Stop offset={0} stopColor={Colors.darkPurple} stopOpacity={0.8} />
          <Stop offset={1} stopColor={Colors.darkPurple} stopOpacity={0.6} />
        </LinearGradient>
      </Defs>
      <Circle cx={16} cy={16} r={15.5} fill={`url(#${id})`} stroke={Colors.yellow} />
      <Path
        d="M16 9.5l6.7 11.5H9.3z"
        fill={Colors.white}
        stroke={Colors.white}
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
      <Path d="M16 13v3.6m0 2.9v.01" stroke={Colors.darkPurple} strokeWidth={1.7} strokeLinecap="round" />
    </ScalableSvg>
  );
}

/** Marks tokens that are about to evaporate. */
export const GlowingWarningIcon = () => (
  <View style={styles.glow}>
    <WarningIcon />
  </View>
);

const styles = StyleSheet.create({
  glow: { borderRadius: rem(16), boxShadow: `0 0 ${rem(20)}px ${Colors.yellow}` },
});
