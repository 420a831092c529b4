/*
 * Draws a white rounded outline left open at its upper right corner, where a filled dot sits. Only
 * the dot has a colour of its own to set, through `dotColor`.
 */
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from '../ScalableSvg';

interface Props extends SvgProps {
  size?: [width: number, height: number];
  dotColor?: string;
}

export const NotificationIcon = ({ dotColor = Colors.pink, ...props }: Props) => (
  <ScalableSvg size={[24, 24]} {...props}>
    <Path
      d="M12 4H8A5 5 0 0 0 3 9V16A5 5 0 0 0 8 21H15A5 5 0 0 0 20 16V12"
      fill="none"
      stroke={Colors.white}
      strokeWidth={2}
      strokeLinecap="round"
    />
    <Circle cx={19} cy={5} r={4} fill={dotColor} />
  </ScalableSvg>
);
