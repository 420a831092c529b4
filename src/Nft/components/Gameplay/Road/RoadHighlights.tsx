import { memo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { FlashingView } from 'platform/flash';
import { useFrameSize } from 'platform/frame';
import { useFlashFor, useGameInputForDirection } from '../../../hooks/useGameInput';
import { useGameConfig } from '../../../hooks/useGameplay';
import { HitResult, StepDirection } from '../../../model/steps';
import { getFlash } from '../../../store/gameConfig';
import { laneGlows } from './artwork';
import { HeroImage } from './HeroImage';

const { left, center, right } = StepDirection;

/** Lights a lane up when a tap there was scored. */
export const RoadHighlights = () =>
  [left, center, right].map((direction) => <RoadHighlight key={direction} direction={direction} />);

const RESULTS = [HitResult.perfect, HitResult.good, HitResult.miss];

const RoadHighlight = memo(function RoadHighlight({ direction }: { direction: StepDirection }) {
  const { width } = useFrameSize();
  const last = useFlashFor(useGameInputForDirection(direction), getFlash(useGameConfig()));
  const lane = getLaneBox(direction, width);
  return RESULTS.map((result) => (
    <FlashingView
      key={result}
      isHidden
      flash={last?.shown.hitResult === result ? last.flash : undefined}
      style={[styles.lane, lane]}
    >
      <HeroImage source={laneGlows[result][direction]} style={StyleSheet.absoluteFill} />
    </FlashingView>
  ));
});

function getLaneBox(direction: StepDirection, frameWidth: number): ViewStyle {
  const width = Math.round((frameWidth * (direction === center ? 375 : 434)) / 1128);
  const edges = { [left]: 0, [center]: (frameWidth - width) / 2, [right]: frameWidth - width - 0.5 };
  return { width, left: edges[direction] };
}

const styles = StyleSheet.create({
  lane: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
});
