/*
 * Plays the game's run from start to finish on a store of its own, which holds a shortened
 * configuration. The game status in that store decides which overlay lies over the road, and the
 * overlays' buttons move the status on. A local round counter picks the battle mode, so leaving a
 * start or finish screen through its buttons brings up the next mode.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import { Provider } from 'react-redux';
import { AppFrame } from 'platform/frame';
import { Finish } from 'src/Nft/components/Gameplay/Finish/Finish';
import { FinishChallenge } from 'src/Nft/components/Gameplay/Finish/FinishChallenge';
import { Header } from 'src/Nft/components/Gameplay/Header/Header';
import { Paused } from 'src/Nft/components/Gameplay/Paused/Paused';
import { RoadWithHighlights } from 'src/Nft/components/Gameplay/Road/Road';
import { Start } from 'src/Nft/components/Gameplay/Start/Start';
import { StartArena } from 'src/Nft/components/Gameplay/Start/StartArena';
import { Timeout } from 'src/Nft/components/Gameplay/Timeout/Timeout';
import { useGameStatus } from 'src/Nft/hooks/useGameplay';
import { measureRoad } from 'src/Nft/model/hits';
import { BattleMode } from 'src/Nft/store/enums';
import { defaultGameConfig } from 'src/Nft/store/gameConfig';
import { nftGameActions } from 'src/Nft/store/nftGameSlice';
import type { BattlePlayer } from 'src/Nft/store/records';
import { nftReducers } from 'src/Nft/store/reducers';
import { GameStatus } from 'src/Nft/store/run';
import { Colors } from 'src/shared/design';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useAppDispatch } from 'src/shared/store/hooks';

const Stack = createStackNavigator<{ HeroRun: undefined }>();

/**
 * The config reducer ignores actions and gives a fixed state with no features.
 */
const createStore = () => {
  const store = configureStore({ reducer: { config: () => ({ features: {} }), ...nftReducers } });
  const bonus = { x2_score_tiles_amount: 2, x3_score_tiles_amount: 1, x5_score_tiles_amount: 1 };
  // Later entries win, so the bonus counts, steps and doublePercent replace the defaults. This is
  // dispatched before the store is handed out, so the first render already sees it.
  store.dispatch(nftGameActions.setConfig({ ...defaultGameConfig, ...bonus, steps: 12, doublePercent: 30 }));
  return store;
};

/** A short run with all that lies over it. Each end leads to the next mode. */
export default function HeroRun() {
  // The function itself is passed, not its result, so React calls it on mount and later renders
  // keep the same store and the run in it.
  const [store] = useState(createStore);
  return (
    <Provider store={store}>
      <AppFrame>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="HeroRun" component={Run} />
          </Stack.Navigator>
        </NavigationContainer>
      </AppFrame>
    </Provider>
  );
}

/**
 * The cast hides that only these three fields exist; a component that reads another gets
 * undefined.
 */
const nft = { id: 'legs', url: '', step_boost: 20 } as BattlePlayer['nft'];
const MODES = [BattleMode.DEMO, BattleMode.FRIENDS_CREATE, BattleMode.ARENA];

/**
 * Status moves from IDLE to STARTED, to PAUSED and back, or from PAUSED through EXPIRED to
 * FINISHED, and goOn returns it to IDLE.
 */
function Run() {
  const dispatch = useAppDispatch();
  const status = useGameStatus();
  const [round, setRound] = useState(0);
  const [area, setArea] = useState<LayoutRectangle>();
  // Rounds 0, 1 and 2 give DEMO, FRIENDS_CREATE and ARENA, and round 3 is DEMO again.
  const mode = MODES[round % MODES.length]!;
  const player = { nft, mode } as BattlePlayer;
  // Returns a handler rather than dispatching at once, so it can be passed directly as a press
  // callback.
  const set = (next: GameStatus) => () => void dispatch(nftGameActions.setGameStatus(next));
  // When backing out of Start the status is already IDLE, so there it is the new round that
  // changes the mode.
  const goOn = () => {
    set(GameStatus.IDLE)();
    setRound(round + 1);
  };
  // Undefined until the first layout, which holds back both the road and the Start overlay;
  // StartArena does not wait for it.
  const road = area && measureRoad(area.height);
  const start = set(GameStatus.STARTED);
  useAppState({
    // Only a running game is paused when the app leaves the foreground; the other overlays stay as
    // they are.
    appStateDidChange: (state) =>
      state !== 'active' && status === GameStatus.STARTED && set(GameStatus.PAUSED)(),
  });
  // Rounds 0 and 1 both show Start in the same place, so its key by round is what gives the second
  // a fresh instance. The road stays mounted under every overlay.
  return (
    <View style={styles.screen}>
      <Header player={player} />
      <View style={styles.road} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
        {road && <RoadWithHighlights stepBoost={nft.step_boost} battleMode={mode} road={road} />}
      </View>
      {status === GameStatus.IDLE && mode === BattleMode.ARENA && <StartArena onStart={start} />}
      {status === GameStatus.IDLE && mode !== BattleMode.ARENA && road && (
        <Start key={round} canQuit road={road} roadTop={area.y} onStart={start} onBackPress={goOn} />
      )}
      {status === GameStatus.PAUSED && <Paused canQuit onResume={start} onCancel={set(GameStatus.EXPIRED)} />}
      {status === GameStatus.EXPIRED && <Timeout onContinuePress={set(GameStatus.FINISHED)} />}
      {status === GameStatus.FINISHED && (
        <View style={styles.end}>
          {mode === BattleMode.FRIENDS_CREATE ? (
            <FinishChallenge
              player={player}
              onContinuePress={goOn}
              onAdRefillPress={goOn}
              onRetryPress={goOn}
              onBackPress={goOn}
            />
          ) : (
            <Finish
              player={player}
              showGreeting={mode === BattleMode.DEMO}
              showRetry={mode === BattleMode.DEMO}
              onContinuePress={goOn}
              onRetryPress={goOn}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.darkPurple },
  road: { flex: 1 },
  end: { ...StyleSheet.absoluteFill, backgroundColor: Colors.darkPurple80 },
});
