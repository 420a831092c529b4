/*
 * Holds the marks for the social buttons as vector paths. Google's is four paths with fixed
 * colours, while Apple's is a single shape that two small wrappers fill in white or black.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

// The providers' marks. @shared

export const GoogleIcon = (props: SvgProps) => (
  <ScalableSvg size={[24, 24]} {...props}>
    <Path
      fill="#4285F4"
      d="M22.56 12.25c0-.78-.07-1.53-.2-2.25H12v4.26h5.92a5.06 5.06 0 0 1-2.21 3.31v2.77h3.57c2.08-1.92 3.28-4.74 3.28-8.09Z"
    />
    <Path
      fill="#34A853"
      d="M12 23c2.97 0 5.46-.98 7.28-2.66l-3.57-2.77c-.98.66-2.23 1.06-3.71 1.06-2.86 0-5.29-1.93-6.16-4.53H2.18v2.84A11 11 0 0 0 12 23Z"
    />
    <Path fill="#FBBC05" d="M5.84 14.1a6.6 6.6 0 0 1 0-4.2V7.07H2.18a11 11 0 0 0 0 9.87Z" />
    <Path
      fill="#EA4335"
      d="M12 5.38c1.62 0 3.06.56 4.21 1.64l3.15-3.15A11 11 0 0 0 2.18 7.07L5.84 9.9C6.71 7.31 9.14 5.38 12 5.38Z"
    />
  </ScalableSvg>
);

/**
 * One path, split over several strings. They join without a separator because each later piece
 * starts with a command letter, `s` or `M`.
 */
const APPLE =
  'M15.87 12.5c.03 3.13 2.75 4.17 2.78 4.18-.02.07-.43 1.48-1.43 2.94-.86 1.26-1.76 2.52-3.17 2.54-1.38.03-1.83-.82-3.41-.82' +
  's-2.08.8-3.39.85c-1.36.05-2.4-1.36-3.27-2.62C2.2 17 .84 12.31 2.67 9.14a5.07 5.07 0 0 1 4.28-2.6c1.34-.02 2.6.9 3.41.9' +
  's2.35-1.11 3.96-.95c.67.03 2.56.27 3.78 2.05-.1.06-2.26 1.32-2.23 3.96Z' +
  'M13.26 4.81c.72-.87 1.21-2.09 1.08-3.3-1.04.04-2.3.69-3.05 1.57-.67.77-1.25 2.01-1.1 3.2 1.16.09 2.35-.59 3.07-1.47Z';

/**
 * `color` is taken out of the props to fill the path. The transform scales first and moves second:
 * the point (13.26, 4.81) lands at about (12.92, 4.59).
 */
const AppleIcon = ({ color, ...props }: SvgProps) => (
  <ScalableSvg size={[19, 26]} {...props}>
    <Path d={APPLE} fill={color} transform="translate(-1.4 -0.6) scale(1.08)" />
  </ScalableSvg>
);

/**
 * The props come after `color`, so a caller's own colour wins.
 */
export const WhiteAppleIcon = (props: SvgProps) => <AppleIcon color={Colors.white} {...props} />;
export const BlackAppleIcon = (props: SvgProps) => <AppleIcon color={Colors.black} {...props} />;
