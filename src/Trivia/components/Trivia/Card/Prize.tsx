/*
 * Shows an amount of tokens under a heading, with an optional line below. The caller chooses the
 * amount and the texts, while useTrivia decides whether the amount may be shown yet or a
 * placeholder stands in its place.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { Tokens } from 'src/utils/decimal';
import { useTrivia } from '../../../hooks/useTrivia';

const messages = {
  amount: {
    id: 'Trivia.components.Trivia.Card.Prize.messages.amount',
    defaultMessage: '{roziv}{amount, number, ::.##}',
  },
  prizeCalculating: {
    id: 'Trivia.components.Trivia.Card.Prize.messages.prizeCalculating',
    defaultMessage: 'Calculating...',
  },
};

interface Props {
  heading: ReactNode;
  body?: ReactNode;
  /**
   * Made a plain number only for display; the message keeps at most two decimals, so 12.5 stays
   * 12.5 and 12.346 reads 12.35.
   */
  prizeAmount: Tokens;
}

export function Prize({ heading, body, prizeAmount }: Props) {
  // A winner sees the amount even when notEnoughPlayers is set, since the placeholder needs both
  // conditions.
  const { notEnoughPlayers, isWinner } = useTrivia();
  return (
    <View style={styles.column}>
      <TextStyles.FootnoteCaps style={styles.heading}>{heading}</TextStyles.FootnoteCaps>
      {notEnoughPlayers && !isWinner ? (
        <TextStyles.TitleS>
          <FormattedMessage {...messages.prizeCalculating} />
        </TextStyles.TitleS>
      ) : (
        <TextStyles.TitleL>
          <FormattedMessage {...messages.amount} values={{ amount: Number(prizeAmount) }} />
        </TextStyles.TitleL>
      )}
      {body && <TextStyles.BodyS style={styles.body}>{body}</TextStyles.BodyS>}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: rem(16) },
  heading: { textAlign: 'center', color: Colors.white60 },
  body: { textAlign: 'center', color: Colors.white80 },
});
