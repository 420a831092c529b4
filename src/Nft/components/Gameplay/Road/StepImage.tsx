import { StyleSheet, type ViewStyle } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { FlashingView } from 'platform/flash';
import { HitResult, StepDirection, StepType } from '../../../model/steps';
import { missedStepImages, stepImages } from './artwork';
import { HeroImage } from './HeroImage';

interface Props {
  direction: StepDirection;
  type: StepType;
  mirror?: boolean;
  /** How well a tap has hit the tile, once one has. */
  hitResult?: HitResult;
  stepHeight: number;
}

/** A tile with all its faces, so that a tap has only to turn the right one up. */
export function StepImage({ direction, type, mirror, hitResult, stepHeight }: Props) {
  const { width } = useFrameSize();
  const { off, on } = stepImages[type];
  const isMissed = hitResult === HitResult.miss;
  const faces = [
    { source: off[direction], isHidden: hitResult !== undefined },
    { source: on[direction], isHidden: hitResult === undefined || isMissed },
    { source: missedStepImages[direction], isHidden: !isMissed },
  ];
  const box: ViewStyle = {
    position: 'absolute',
    top: -0.04338842975206612 * stepHeight,
    left: width * LEFT_EDGES[direction],
    width: width * WIDTH,
    height: 1.4545454545454546 * stepHeight,
  };
  return faces.map(({ source, isHidden }, index) => (
    <FlashingView key={index} isHidden={isHidden} style={box}>
      <HeroImage
        source={source}
        // The figure of a bonus tile would be reversed.
        style={mirror && type === StepType.normal ? styles.mirrored : StyleSheet.absoluteFill}
      />
    </FlashingView>
  ));
}

// Measured in widths of the frame.
const WIDTH = 0.384;
const LEFT_EDGES = {
  [StepDirection.left]: 0.055,
  [StepDirection.center]: (1 - WIDTH) / 2,
  [StepDirection.right]: 1 - 0.055 - WIDTH,
};

const styles = StyleSheet.create({ mirrored: { ...StyleSheet.absoluteFill, transform: [{ scaleX: -1 }] } });
