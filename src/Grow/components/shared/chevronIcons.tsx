/*
 * Builds two chevrons on a faint round plate, which differ only in the path of their stroke.
 */
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/**
 * `props` are spread last, so a caller can override the size of 25 by 25 and pass a `testID`.
 */
const createIcon = (chevron: string) =>
  function ChevronIcon(props: SvgProps) {
    return (
      <ScalableSvg size={[25, 25]} {...props}>
        <Circle cx={12.5} cy={12.5} r={12.5} fill={Colors.white} fillOpacity={0.1} />
        <Path
          d={chevron}
          fill="none"
          stroke={Colors.white}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </ScalableSvg>
    );
  };

/**
 * In SVG, y grows downwards: the tip at 10.25 lies above the ends at 14.75, so this one points up.
 */
export const ChevronUpIcon = createIcon('M7.5 14.75L12.5 10.25L17.5 14.75');
export const ChevronDownIcon = createIcon('M7.5 10.25L12.5 14.75L17.5 10.25');
