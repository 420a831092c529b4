import { StyleSheet, View } from 'react-native';
import roadDefault from 'assets/images/hero/run/road_default.webp';
import { FlashingView } from 'platform/flash';
import { LoadsAhead } from 'platform/picture/LoadsAhead';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { useGameConfig, useGameplay, useGameStatus } from '../../../hooks/useGameplay';
import type { RunSetup } from '../../../model/GameLoop';
import { StepDirection, StepType } from '../../../model/steps';
import { GameStatus } from '../../../store/run';
import { HeroImage } from './HeroImage';
import { RoadDebug } from './RoadDebug';
import { RoadHighlights } from './RoadHighlights';
import { Step } from './Step';
import { StepImage } from './StepImage';
import { Target } from './Target';
import { TextHighlight } from './TextHighlight';

/** The field of a run: tiles fall over it, and taps on it are scored. It plays as the game's status tells. */
export function RoadWithHighlights(setup: RunSetup) {
  const { road } = setup;
  const { tiles, stopwatch, registerStep, onTap } = useGameplay(setup);
  const gameConfig = useGameConfig();
  const isIdle = useGameStatus() === GameStatus.IDLE;
  return (
    <LoadsAhead value>
      <View style={[styles.road, leftToRight]}>
        {isIdle && <Preloaded stepSize={road.stepSize} />}
        <HeroImage source={roadDefault} style={StyleSheet.absoluteFill} />
        <RoadHighlights />
        {gameConfig.debugUi && <RoadDebug road={road} />}
        <View style={styles.tiles}>
          {tiles.map(({ key, step }) => (
            <Step
              key={key}
              step={step}
              stopwatch={stopwatch}
              stepSize={road.stepSize}
              gameConfig={gameConfig}
              onRegister={registerStep}
            />
          ))}
        </View>
        <TextHighlight />
        <Target onTap={onTap} />
      </View>
    </LoadsAhead>
  );
}

const TYPES = [StepType.normal, StepType.x2, StepType.x3, StepType.x5];
const LANES = [StepDirection.left, StepDirection.center, StepDirection.right];

/** Every face of every tile, unseen: what a tap shows has to be there at once. */
const Preloaded = ({ stepSize }: { stepSize: number }) => (
  <FlashingView aria-hidden isHidden style={styles.tiles}>
    {TYPES.flatMap((type) =>
      LANES.map((direction) => (
        <StepImage key={`${type} ${direction}`} type={type} direction={direction} stepHeight={stepSize} />
      )),
    )}
  </FlashingView>
);

const styles = StyleSheet.create({
  road: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  tiles: { ...StyleSheet.absoluteFill, pointerEvents: 'none', zIndex: 0 },
});
