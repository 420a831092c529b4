import type { SvgProps } from 'react-native-svg';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';

/** @shared */
export const ShareIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[11, 14]}
    path="M5.5 9V0.8M3.2 3L5.5 0.8L7.8 3M3 5.6H2.2Q0.7 5.6 0.7 7.1V11.8Q0.7 13.3 2.2 13.3H8.8Q10.3 13.3 10.3 11.8V7.1Q10.3 5.6 8.8 5.6H8"
    strokeWidth={1.3}
    {...props}
  />
);
