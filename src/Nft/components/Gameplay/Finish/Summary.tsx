import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import type { BattlePlayer } from '../../../store/records';
import { FinalScore } from './FinalScore';

interface Props {
  player: BattlePlayer;
  top?: ReactNode;
  /** Stands over the buttons. */
  note?: ReactNode;
  buttons: ReactNode;
}

/** Covers the road once the run is over. */
export const Summary = ({ player, top, note, buttons }: Props) => (
  <SafeAreaView style={StyleSheet.absoluteFill}>
    <View style={styles.middle}>
      <FinalScore player={player} />
    </View>
    {top}
    <View style={styles.bottom}>
      {note}
      <View style={styles.buttons}>{buttons}</View>
    </View>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  bottom: { gap: rem(8), marginTop: 'auto', padding: rem(16) },
  buttons: { flexDirection: 'row', gap: rem(8) },
});
