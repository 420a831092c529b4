/*
 * Stacks the parts of a run's screen: the header, the road, a dimming layer and, before the start,
 * one of two start screens. The road can't be drawn until its area has been laid out, so the first
 * layout comes before the road and the start screen. From then on the phase given by the owner
 * decides what is shown, and the start and back callbacks are handed down to the start screens.
 */
import { useState } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from 'platform/device';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useGameConfig } from '../../hooks/useGameplay';
import { measureRoad } from '../../model/hits';
import { BattleMode } from '../../store/enums';
import type { BattlePlayer } from '../../store/records';
import { Header } from './Header/Header';
import { RoadWithHighlights } from './Road/Road';
import { Start } from './Start/Start';
import { StartArena } from './Start/StartArena';
import { useFade } from './useFade';

interface Props {
  player: BattlePlayer;
  /** In Unix seconds. */
  expiresAt?: number;
  phase: 'waiting' | 'running' | 'over';
  /**
   * Reaches the ordinary start screen alone; the arena's one takes neither this nor onBackPress.
   */
  canQuit: boolean;
  onStart: () => void;
  onBackPress: () => void;
}

/** Where a run takes place: its figures, its road, and what waits over that for the start. */
export function Field({ player, expiresAt, phase, canQuit, onStart, onBackPress }: Props) {
  const { top } = useSafeAreaInsets();
  const { debugUi } = useGameConfig();
  // A layout at y 0 or without height is ignored, so the road isn't measured before the header has
  // pushed it down. Say the header takes 120 of a height of 800: the area then has y 120 and
  // height 680, measureRoad gets 680, and Start gets 120 as roadTop.
  const [area, setArea] = useState<LayoutRectangle>();
  const road = area && measureRoad(area.height);
  // Training counts as an arena too: both modes get StartArena and a dimmed road while waiting.
  const isArena = player.mode === BattleMode.ARENA || player.mode === BattleMode.ARENA_TRAINING;
  // Requires the road as well as the phase, so a start screen can't appear before the area it is
  // placed by is known.
  const isWaiting = phase === 'waiting' && road;
  return (
    <>
      {/* The road begins below it, also when it is gone. */}
      <View aria-hidden={phase === 'over'} style={{ paddingTop: top }}>
        <Header player={player} isOver={phase === 'over'} />
      </View>
      <View
        style={styles.road}
        onLayout={({ nativeEvent: { layout } }) => layout.y > 0 && layout.height > 0 && setArea(layout)}
      >
        {road && (
          <RoadWithHighlights
            stepBoost={player.nft.step_boost}
            battleMode={player.mode}
            road={road}
            expiresAt={expiresAt}
          />
        )}
        <Horizon isShown={phase === 'over'} />
      </View>
      {debugUi && <Tuning />}
      <Dim isShown={phase === 'over' || (isArena && phase === 'waiting')} isSlow={phase !== 'waiting'} />
      {isWaiting && isArena && <StartArena onStart={onStart} />}
      {isWaiting && !isArena && (
        <Start canQuit={canQuit} road={road} roadTop={area.y} onStart={onStart} onBackPress={onBackPress} />
      )}
    </>
  );
}

/**
 * Stays mounted when hidden, so that it can fade both ways. It comes after the road and before the
 * start screens, and so darkens the one without covering the other.
 */
const Dim = ({ isShown, isSlow }: { isShown: boolean; isSlow: boolean }) => (
  <Animated.View style={[styles.dim, useFade(isShown, isSlow)]} />
);

/** Lets the road's upper edge melt into the dark once the header is gone. */
const Horizon = ({ isShown }: { isShown: boolean }) => (
  <Animated.View style={[styles.horizon, useFade(isShown, isShown)]}>
    <LinearGradient colors={[Colors.darkPurple, 'rgba(10, 5, 28, 0)']} style={StyleSheet.absoluteFill} />
  </Animated.View>
);

/** What the run plays by, for whoever tunes it. */
function Tuning() {
  const { top } = useSafeAreaInsets();
  const config = useGameConfig();
  // The first text is the label and the second its value. A value that is missing prints as an
  // empty string, which leaves the label alone on its line.
  const lines = [
    ['Build', device.buildNumber],
    ['Dmin', config.minOffset],
    ['Dmax', config.maxOffset],
    ['Dur-start', config.duration],
    ['Dur-final', config.finalDuration],
    ['Step', config.steps],
    ['Doub', config.doublePercent],
    ['Perf', config.perfectPercent],
    ['Good', config.goodPercent],
    ['Area', config.tappableAreaMultiplier.toFixed(1)],
  ];
  return (
    <TextStyles.Footnote style={[styles.tuning, { top: top + rem(16) }]}>
      {lines.map(([name, value]) => `${name} ${value ?? ''}`).join('\n')}
    </TextStyles.Footnote>
  );
}

/**
 * The horizon, the dimming layer and the tuning text lie over the road, and all three let touches
 * through to what is beneath.
 */
const styles = StyleSheet.create({
  road: { flex: 1 },
  horizon: { position: 'absolute', top: 0, left: 0, right: 0, height: rem(160), pointerEvents: 'none' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: Colors.darkPurple80, pointerEvents: 'none' },
  tuning: { position: 'absolute', left: rem(16), pointerEvents: 'none' },
});
