/*
 * Lays out two pairs of legs side by side and puts the lightning over them, last in the row so
 * that it is painted on top.
 */
import { StyleSheet, View } from 'react-native';
import { rem } from 'src/shared/design';
import type { RacerProfile } from '../../store/records';
import { Legs } from './Legs';
import { RivalsLightningSeparator } from './RivalsLightningSeparator';
import { RivalSearchContentState as State } from './states';

interface Props {
  userProfile: RacerProfile;
  opponentProfile?: RacerProfile;
  /**
   * The rival's side counts as searching through OPPONENT_FOUND as well, and stops at
   * OPPONENT_NFT_LOADED.
   */
  contentState: State;
  opponentNftLoadEnd: () => void;
}

/** The player on the left, the rival on the right. */
export const RivalsLegs = ({ userProfile, opponentProfile, contentState, opponentNftLoadEnd }: Props) => (
  <View style={styles.row}>
    <Legs racerProfile={userProfile} />
    <Legs
      isOpponent
      racerProfile={opponentProfile}
      isSearching={contentState === State.OPPONENT_SEARCHING || contentState === State.OPPONENT_FOUND}
      onImageLoadEnd={opponentNftLoadEnd}
    />
    <RivalsLightningSeparator />
  </View>
);

/**
 * `direction: 'ltr'` keeps the player on the left in right-to-left languages too.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: rem(4), direction: 'ltr' },
});
