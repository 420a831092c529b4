import { Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { PinkDisc } from 'src/shared/ui/PinkDisc';

/** A wallet with two cards in it, on a pink disc. @shared */
export const PortfolioIcon = (props: SvgProps) => (
  <PinkDisc {...props}>
    <Path d="M9.6 11.6L16.2 7.3Q17.2 6.7 17.8 7.7L18.3 8.5L12.4 11.6Z" fill={Colors.white60} />
    <Path d="M14 11.6L19.9 8.6Q21 8.1 21.4 9.2L22.3 11.6Z" fill={Colors.white} />
    <Path
      d="M10 12.6H21.6Q24 12.6 24 15V15.6H20.4A2.6 2.6 0 0 0 20.4 20.8H24V21.4Q24 23.8 21.6 23.8H10Q7.6 23.8 7.6 21.4V15Q7.6 12.6 10 12.6ZM20.4 16.6H24.8V19.8H20.4A1.6 1.6 0 0 1 20.4 16.6Z"
      fill={Colors.white}
    />
  </PinkDisc>
);
