/*
 * Draws the icons of the security screens as vector paths. Those made of lines alone hand a path
 * and the size of its box to `StrokedIcon`; those with filled shapes build their own drawing on
 * `ScalableSvg`. The caller's props are spread after the defaults and so win over them.
 * Coordinates in a path count in units of the box, so a change of `size` calls for a new path.
 */
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';

/**
 * For icons that are drawn in strokes but take their colour as `fill`. The icon removes `fill`
 * from the props and passes it on as `color`, so the outline is coloured and the shape isn't
 * filled.
 */
type FilledProps = SvgProps & { fill?: string };

export const AddIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[24, 24]}
    strokeWidth={2}
    path="M3 6h7M14 6h4M3 11h3M10 11h4M17.5 14v7M14 17.5h7"
    {...props}
  />
);

export const TrashBinIcon = ({ fill, ...props }: FilledProps) => (
  <StrokedIcon
    size={[16, 19]}
    strokeWidth={1.4}
    color={fill}
    path="M1 4h14M5.5 4V1.5h5V4M2.5 4l.7 12.5a1.5 1.5 0 0 0 1.5 1.4h6.6a1.5 1.5 0 0 0 1.5-1.4L13.5 4M5.4 7.5v7M8 7.5v7M10.6 7.5v7"
    {...props}
  />
);

/**
 * The second part of the path is the pupil, a circle of radius 2.2 around (8.5, 8), the middle of
 * the lid line that runs from 1 to 16.
 */
export const EyeIcon = ({ fill, ...props }: FilledProps) => (
  <StrokedIcon
    size={[17, 16]}
    strokeWidth={1.5}
    color={fill}
    path="M1 8s2.7-5 7.5-5S16 8 16 8s-2.7 5-7.5 5S1 8 1 8ZM10.7 8a2.2 2.2 0 1 1-4.4 0 2.2 2.2 0 0 1 4.4 0Z"
    {...props}
  />
);

export const EyeClosedIcon = ({ fill, ...props }: FilledProps) => (
  <StrokedIcon
    size={[25, 24]}
    color={fill}
    path="M3.5 9c2 3 5 5 9 5s7-2 9-5M5.7 11.7l-2.2 3M10 13.8l-.8 3.5M15 13.8l.8 3.5M19.3 11.7l2.2 3"
    {...props}
  />
);

/**
 * Black is a default here, as a `color` in the props replaces it.
 */
export const SeedPhraseIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[18, 9]}
    strokeWidth={2.6}
    color={Colors.black}
    path="M1.5 1.5h8M13.5 1.5h3M1.5 7.5h3M8.5 7.5h8"
    {...props}
  />
);

/**
 * The disc and the tick set their own colours, so a `fill` from the caller reaches the outer
 * drawing but changes neither of them.
 */
export const ConfirmedIcon = (props: SvgProps) => (
  <ScalableSvg size={[24, 24]} {...props}>
    <Circle cx={12} cy={12} r={9} fill={Colors.tealGreen30} />
    <Path
      d="m8 12.2 2.8 2.8 5.2-5.6"
      fill="none"
      stroke={Colors.tealGreen}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </ScalableSvg>
);

/** A disc with a bite out of it, where the badge sits. */
export const SecurityMethodIconMask = (props: SvgProps) => (
  <ScalableSvg size={[28, 28]} {...props}>
    <Path d="M27.9 15.7A14 14 0 1 0 19.5 26.9 10.5 10.5 0 0 1 27.9 15.7Z" fill={Colors.white} />
  </ScalableSvg>
);

/**
 * The frame runs from 1 to 29 across and from 1 to 15 down, which leaves room for half the stroke
 * at the edges. The asterisks stand at 8, 15 and 22, evenly around the middle.
 */
export const PinIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[30, 16]}
    strokeWidth={1.4}
    path={`M5 1h20a4 4 0 0 1 4 4v6a4 4 0 0 1-4 4H5a4 4 0 0 1-4-4V5a4 4 0 0 1 4-4Z${[8, 15, 22].map(asterisk).join('')}`}
    {...props}
  />
);

/**
 * Three strokes that cross at (x, 8). For x = 8 the slanted ones start at 5.8 and 10.2, at height
 * 6.75, and each covers 4.4 across and 2.5 down, so they meet halfway at (8, 8).
 */
const asterisk = (x: number) => `M${x} 5.5v5M${x - 2.2} 6.75l4.4 2.5M${x + 2.2} 6.75l-4.4 2.5`;

export const TouchIdIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[24, 26]}
    strokeWidth={1.6}
    path="M5 4.2a11 11 0 0 1 14 0M2 17c1-3-.5-6 2-9.5M7.5 7a7.5 7.5 0 0 1 11.5 6c0 3.5-.3 6-1.3 9M4.5 20.5c1.5-3 .5-6.5 1.3-10M8 23c2-3.5 1-7 1-10a3 3 0 0 1 6.2 0c0 4 0 7.5-2 11.5M12 13c0 2 .2 4-.3 6M21.5 8.5c1 2.5 1 5.5.8 8.5"
    {...props}
  />
);

export const FaceIdIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[24, 26]}
    strokeWidth={1.6}
    path="M1 8V5a3 3 0 0 1 3-3h3M17 2h3a3 3 0 0 1 3 3v3M23 18v3a3 3 0 0 1-3 3h-3M7 24H4a3 3 0 0 1-3-3v-3M7.5 9.5v2M16.5 9.5v2M12.5 9.5v5h-1.3M8 17.7c2.4 2 5.6 2 8 0"
    {...props}
  />
);
