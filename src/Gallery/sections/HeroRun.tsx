import { configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { Provider } from 'react-redux';
import { AppFrame } from 'platform/frame';
import { RoadWithHighlights } from 'src/Nft/components/Gameplay/Road/Road';
import { measureRoad, type Road } from 'src/Nft/model/hits';
import { BattleMode } from 'src/Nft/store/enums';
import { nftGameActions, nftGameReducer } from 'src/Nft/store/nftGameSlice';
import { getNftGameResult, getNftGameStatus } from 'src/Nft/store/nftGameSelectors';
import { GameStatus } from 'src/Nft/store/run';
import { Button, TextStyles } from 'src/shared/design';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';

/** The road at play. */
export default function HeroRun() {
  const [store] = useState(() =>
    configureStore({ reducer: { config: () => ({ features: {} }), nftGame: nftGameReducer } }),
  );
  return (
    <Provider store={store}>
      <Run />
    </Provider>
  );
}

function Run() {
  const dispatch = useAppDispatch();
  const status = useAppSelector(getNftGameStatus);
  const score = useAppSelector(getNftGameResult)?.score ?? 0;
  const [road, setRoad] = useState<Road>();
  const set = (next: GameStatus) => () => void dispatch(nftGameActions.setGameStatus(next));
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setRoad(measureRoad(nativeEvent.layout.height));
  return (
    <AppFrame>
      <View style={styles.head}>
        <TextStyles.TitleS testID="score">{score}</TextStyles.TitleS>
        {status === GameStatus.STARTED ? (
          <Button onPress={set(GameStatus.PAUSED)}>Pause</Button>
        ) : (
          <Button onPress={set(GameStatus.STARTED)}>Play</Button>
        )}
        <Button onPress={set(GameStatus.IDLE)}>Reset</Button>
      </View>
      <View style={styles.road} onLayout={measure}>
        {road && <RoadWithHighlights stepBoost={20} battleMode={BattleMode.ARENA} road={road} />}
      </View>
    </AppFrame>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  road: { flex: 1 },
});
