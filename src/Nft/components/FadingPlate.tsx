import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { Colors } from 'src/shared/design';

interface Props {
  /** The outline, within a box 344 wide. */
  d: string;
  height: number;
  /** How strong it is in its middle. */
  fill: number;
  stroke: number;
}

/** Lies behind a heading or a time, and fades out at both ends. */
export function FadingPlate({ d, height, fill, stroke }: Props) {
  const [fillId, strokeId] = [useId(), useId()];
  const fade = (id: string, strength: number) => (
    <LinearGradient id={id}>
      <Stop offset={0} stopColor={Colors.white} stopOpacity={0} />
      <Stop offset={0.5} stopColor={Colors.white} stopOpacity={strength} />
      <Stop offset={1} stopColor={Colors.white} stopOpacity={0} />
    </LinearGradient>
  );
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox={`0 0 344 ${height}`}
      preserveAspectRatio="none"
      style={StyleSheet.absoluteFill}
    >
      <Defs>
        {fade(fillId, fill)}
        {fade(strokeId, stroke)}
      </Defs>
      <Path d={d} fill={`url(#${fillId})`} stroke={`url(#${strokeId})`} />
    </Svg>
  );
}
