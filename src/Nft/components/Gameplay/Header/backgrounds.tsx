import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/** The header's panel, on two short feet. */
export const GameplayHeaderBackground = (props: SvgProps) => (
  <ScalableSvg size={[343, 110]} width="100%" height="100%" preserveAspectRatio="none" {...props}>
    <Path
      d="M16.5 .5H326.5A16 16 0 0 1 342.5 16.5V93.5A16 16 0 0 1 326.5 109.5H321C314 109.5 312 96.5 303 96.5H40C31 96.5 29 109.5 22 109.5H16.5A16 16 0 0 1 .5 93.5V16.5A16 16 0 0 1 16.5 .5Z"
      fill={Colors.white}
      fillOpacity={0.05}
      stroke={Colors.white}
      strokeOpacity={0.05}
    />
  </ScalableSvg>
);

/** A band that fades out at both ends, with a tab under its middle. */
export function GameplayHeaderPowerBackground(props: SvgProps) {
  const [fill, line] = [useId(), useId()];
  return (
    <ScalableSvg size={[343, 30]} width="100%" {...props}>
      <Defs>
        {[
          { id: fill, color: Colors.white, opacity: 0.1 },
          { id: line, color: '#4DDED5', opacity: 0.4 },
        ].map(({ id, color, opacity }) => (
          <LinearGradient key={id} id={id}>
            <Stop offset={0} stopColor={color} stopOpacity={0} />
            <Stop offset={0.5} stopColor={color} stopOpacity={opacity} />
            <Stop offset={1} stopColor={color} stopOpacity={0} />
          </LinearGradient>
        ))}
      </Defs>
      <Path
        d="M0 .5H343V23.5H222C214 23.5 214 29.5 206 29.5H137C129 29.5 129 23.5 121 23.5H0Z"
        fill={`url(#${fill})`}
        stroke={`url(#${line})`}
      />
    </ScalableSvg>
  );
}

export const ScoreUpIcon = ({ color, ...props }: SvgProps) => (
  <ScalableSvg size={[13, 18]} {...props}>
    <Path
      d="M6.5 0L13 6.5L11 8.5L6.5 4L2 8.5L0 6.5ZM6.5 9L13 15.5L11 17.5L6.5 13L2 17.5L0 15.5Z"
      fill={color}
    />
  </ScalableSvg>
);
