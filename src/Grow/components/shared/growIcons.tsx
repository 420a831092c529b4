/*
 * Builds two icons of an arrow and an open box, each drawn as one stroked path.
 */
import type { SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';

/** Rounded, and open at its upper right corner. */
const BOX = 'M7 2H5.5A3.5 3.5 0 0 0 2 5.5V10.5A3.5 3.5 0 0 0 5.5 14H10.5A3.5 3.5 0 0 0 14 10.5V9';

/**
 * The arrow's path has to begin with `M`, or its line would join on to the end of the box.
 */
const createIcon = (arrow: string) =>
  function GrowIcon({ color = Colors.darkPurple, ...props }: SvgProps) {
    return <StrokedIcon size={[16, 16]} path={BOX + arrow} color={color} {...props} />;
  };

/**
 * Runs from the corner at 14,2 to its head at 7,9 inside the box.
 */
export const GrowInIcon = createIcon('M14 2L7 9M7 5.2V9H10.8');
export const GrowOutIcon = createIcon('M7.5 8.5L14 2M10.2 2H14V5.8');
