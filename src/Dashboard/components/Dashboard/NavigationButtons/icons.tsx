/*
 * Vector icons for the navigation tiles, each drawn in its own coordinate box and scaled by
 * ScalableSvg; the vote and earn icons also take the `mirrored` style.
 */
import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors, pinkGradient } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/** A ballot on its way into the box. */
export const VoteIcon = ({ color = Colors.white }: { color?: string }) => (
  <ScalableSvg size={[25, 24]} style={mirrored}>
    <Path
      fill={color}
      fillRule="evenodd"
      d="M8.5 2H16.5A2 2 0 0 1 18.5 4V13.5H6.5V4A2 2 0 0 1 8.5 2ZM14.9 5.4L11.8 8.5L10.1 6.8L9 7.9L11.8 10.7L16 6.5Z"
    />
    <Path
      fill={color}
      opacity={0.7}
      d="M4.8 11.5V15.2H20.2V11.5A2.6 2.6 0 0 1 22.8 14.1V19.4A2.6 2.6 0 0 1 20.2 22H4.8A2.6 2.6 0 0 1 2.2 19.4V14.1A2.6 2.6 0 0 1 4.8 11.5Z"
    />
  </ScalableSvg>
);

/** Coins over an open hand. */
export const EarnIcon = () => (
  <ScalableSvg size={[24, 24]} fill={Colors.white} style={mirrored}>
    <Circle cx={15.5} cy={6.5} r={4.5} />
    <Circle cx={7.5} cy={6.5} r={2.5} opacity={0.7} />
    <Path d="M1.5 15.5L4.6 13.4Q5.9 12.5 7.5 12.5H12.5A1.7 1.7 0 0 1 12.5 15.9H9.5V17.2H13.8L19.8 13.6A1.7 1.7 0 0 1 22 16.2L16.6 20.7Q15 22 13 22H1.5Z" />
  </ScalableSvg>
);

/**
 * Two faint rings surround a solid core: radius 13 reaches the edge of the 26-unit box, 11 lies
 * within it and 8.5 is opaque. All three inherit the gradient fill from the svg.
 */
export function PinkDot() {
  // Each dot gets its own gradient id, because several can be on screen at once and on the web
  // `url(#…)` is looked up across the whole document.
  const id = useId();
  return (
    <ScalableSvg size={[26, 26]} fill={`url(#${id})`}>
      <Defs>
        <LinearGradient id={id} x2={0} y2={1}>
          <Stop offset={0} stopColor={pinkGradient[0]} />
          <Stop offset={1} stopColor={pinkGradient[1]} />
        </LinearGradient>
      </Defs>
      <Circle cx={13} cy={13} r={13} opacity={0.1} />
      <Circle cx={13} cy={13} r={11} opacity={0.2} />
      <Circle cx={13} cy={13} r={8.5} />
    </ScalableSvg>
  );
}
