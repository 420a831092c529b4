/*
 * Makes three stretchable pieces that form a card when stacked: the upper and lower ones can keep
 * a fixed height while the middle takes the rest.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

// A card whose height its content gives: three corners are cut off, the last is round.

interface Piece {
  size: readonly [width: number, height: number];
  outline: string;
}

/**
 * `none` lets a piece stretch freely, and the non-scaling stroke keeps its border even. The props
 * come last, so a caller can set the height. Called at module level, since a component created
 * during a render would be remounted each time.
 */
const createPiece = ({ size, outline }: Piece) =>
  function StepContainerPiece(props: SvgProps) {
    return (
      <ScalableSvg size={size} width="100%" preserveAspectRatio="none" {...props}>
        <Path
          d={outline}
          fill={Colors.white}
          fillOpacity={0.05}
          stroke={Colors.white}
          strokeOpacity={0.05}
          vectorEffect="non-scaling-stroke"
        />
      </ScalableSvg>
    );
  };

export const StepContainerTop = createPiece({
  size: [344, 27],
  outline: 'M.5 27V17Q.5 15 2 13L10 2.5Q11.5 .5 14 .5H317Q320 .5 322 2.5L341.5 22Q343.5 24 343.5 27',
});
export const StepContainerMid = createPiece({ size: [346, 220], outline: 'M.5 0V220M.5 0H345.5V220H.5' });
export const StepContainerBottom = createPiece({
  size: [344, 15],
  outline: 'M343.5 0V6A8.5 8.5 0 0 1 335 14.5H18Q16 14.5 14.5 13L2 2.5Q.5 1.5 .5 0',
});
