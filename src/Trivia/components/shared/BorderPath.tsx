/*
 * Draws an open outline as an SVG path, sized by the caller, with a vertical gradient as its
 * stroke. Other SVG props go to the root and can override its width and height.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop, Svg, type SvgProps } from 'react-native-svg';

interface Props extends SvgProps {
  frameWidth: number;
  frameHeight: number;
}

/** A glowing frame that fades towards its foot. Its notched upper corners leave room for stickers. */
export function BorderPath({ frameWidth: w, frameHeight: h, ...props }: Props) {
  // A separate id for each frame keeps one frame's stroke from picking up the gradient of another,
  // whose height may differ.
  const glow = useId();
  // Runs from the left foot up, across and down the right side. For 300 by 400 the top edge spans
  // x 32 to 268, and the sides begin at y 32. The gradient is fully clear from 0.4 of the height,
  // here 160, so the uneven ends at the foot don't show.
  const path = `M1 ${h}V32H13C22 32 32 22 32 12V0H${w - 32}V12C${w - 32} 22 ${w - 22} 32 ${w - 12} 32H${w}V${h - 32}`;
  return (
    <Svg width={w + 1} height={h} {...props}>
      <Defs>
        <LinearGradient id={glow} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={0} y2={0.4 * h}>
          <Stop offset={0} stopColor="#FF81FF" />
          <Stop offset={0.266} stopColor="#FF7DFF" />
          <Stop offset={1} stopColor="#FF4AFF" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={path} fill="none" stroke={`url(#${glow})`} strokeWidth={1.5} />
    </Svg>
  );
}
