import { memo, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashingView } from 'platform/flash';
import { TimedView } from 'platform/stopwatch';
import type { Stopwatch, TimedMotion } from 'platform/stopwatch/types';
import { Colors, TextStyles } from 'src/shared/design';
import type { ShowTap } from '../../../model/GameLoop';
import { FADE_IN_WAY, getPositionAt } from '../../../model/hits';
import type { Step as Tile } from '../../../model/steps';
import { getFlash, type GameConfig } from '../../../store/gameConfig';
import { StepImage } from './StepImage';

interface Props {
  step: Tile;
  stopwatch: Stopwatch;
  stepSize: number;
  gameConfig: GameConfig;
  onRegister: (step: Tile, showTap: ShowTap) => void;
}

const createFall = (step: Tile): TimedMotion => ({
  delay: step.delay,
  duration: step.duration,
  getPose: (progress) => {
    'worklet';
    const position = getPositionAt(step, progress);
    return {
      translateY: position,
      // It comes nearer.
      scale: 0.85 + (0.32 * position) / step.targetOffset,
      opacity: Math.min(Math.max(position / FADE_IN_WAY, 0), 1),
    };
  },
});

/** One falling tile. It is drawn anew only for another tile, and for the tap that has hit it. */
export const Step = memo(function Step({ step, stopwatch, stepSize, gameConfig, onRegister }: Props) {
  const [last, setLast] = useState<{ result: Parameters<ShowTap>[0]; heldAt: number }>();
  const tap = last?.result.step === step ? last : undefined;
  useLayoutEffect(
    () => onRegister(step, (result, heldAt) => setLast({ result, heldAt })),
    [step, onRegister],
  );
  const fall = useMemo(() => createFall(step), [step]);
  const flash = useMemo(() => tap && getFlash(gameConfig), [tap, gameConfig]);
  const { debugUi } = gameConfig;
  return (
    <TimedView
      stopwatch={stopwatch}
      motion={fall}
      heldAt={tap?.heldAt}
      testID="tile"
      style={[styles.tile, { height: stepSize, zIndex: step.index + 1 }]}
    >
      <FlashingView flash={flash} style={StyleSheet.absoluteFill}>
        <StepImage
          direction={step.direction}
          type={step.type}
          mirror={step.mirror}
          hitResult={tap?.result.hitResult}
          stepHeight={stepSize}
        />
        {debugUi && <View style={[StyleSheet.absoluteFill, styles.frame]} />}
        {debugUi && !!tap?.result.score && (
          <TextStyles.CalloutL style={styles.figures}>
            {`${tap.result.overlap}%\n+${tap.result.score}`}
          </TextStyles.CalloutL>
        )}
      </FlashingView>
    </TimedView>
  );
});

const styles = StyleSheet.create({
  tile: { position: 'absolute', top: 0, left: 0, right: 0 },
  frame: { borderWidth: 1, borderColor: Colors.darkPurple },
  figures: { textAlign: 'center', color: Colors.darkPurple },
});
