import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useGameResult } from '../../../hooks/useGameResult';
import type { BattlePlayer } from '../../../store/records';
import { Accuracy } from './Accuracy';
import { GameplayNftFinalScoreBackground } from './backgrounds';
import { Nft } from './Nft';

const messages = {
  scoreTitle: { id: 'Nft.components.Gameplay.Finish.FinalScore.scoreTitle', defaultMessage: 'Score' },
  score: {
    id: 'Nft.components.Gameplay.Finish.FinalScore.score',
    defaultMessage: '{score, number, ::.##}',
  },
};

/** What the run has come to. */
export function FinalScore({ player }: { player: BattlePlayer }) {
  const { score = 0, accuracy = 0 } = useGameResult() ?? {};
  return (
    <View style={styles.column}>
      <View style={styles.card}>
        <View style={StyleSheet.absoluteFill}>
          <GameplayNftFinalScoreBackground />
        </View>
        <Nft nft={player.nft} />
        <TextStyles.BodyM allowFontScaling={false} style={styles.title}>
          <FormattedMessage {...messages.scoreTitle} />
        </TextStyles.BodyM>
        <TextStyles.TitleL allowFontScaling={false} style={styles.score} testID="finalScore">
          <FormattedMessage {...messages.score} values={{ score }} />
        </TextStyles.TitleL>
      </View>
      <View style={styles.accuracy}>
        <Accuracy accuracy={accuracy} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', width: rem(276) },
  card: { alignSelf: 'stretch', alignItems: 'center', paddingTop: rem(26) },
  title: { marginTop: rem(10), color: Colors.white60, textTransform: 'uppercase' },
  score: { marginBottom: rem(26), color: Colors.white },
  accuracy: { marginTop: rem(-7) },
});
