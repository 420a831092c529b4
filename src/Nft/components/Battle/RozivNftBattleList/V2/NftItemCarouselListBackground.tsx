import { Path } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { FillingSvg } from 'src/shared/ui/FillingSvg';

/** A card whose upper edge makes way for what stands over it. Fills its place. */
export const NftItemCarouselListBackground = () => (
  <FillingSvg viewBox="0 0 344 149" preserveAspectRatio="none">
    <Path
      d="M0.5 13Q0.5 0.5 13 0.5H56Q63 0.5 67 5.5L74 15.5Q78 20.5 85 20.5H268Q275 20.5 279 15.5L286 5.5Q290 0.5 297 0.5H331Q343.5 0.5 343.5 13V136Q343.5 148.5 331 148.5H13Q0.5 148.5 0.5 136Z"
      fill="rgba(40, 30, 72, 0.78)"
      stroke={Colors.white10}
      strokeWidth={0.5}
    />
  </FillingSvg>
);
