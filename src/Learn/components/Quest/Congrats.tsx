/*
 * Shows a card with the earned reward for the selected quest, with a picture of clapping hands
 * that reaches over its upper edge. It reads the quest from the store itself and renders nothing
 * unless that quest is completed, so it needs no props.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import clapping from 'assets/images/learn/clapping.webp';
import { LinearGradient } from 'platform/gradient';
import { TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { RozivPill, RozivPillType } from 'src/shared/ui/RozivPill/RozivPill';
import { getSelectedQuestContainer } from '../../store/learnSelectors';
import { getEarnedAmount, getRewardToken, isQuestCompleted } from '../../store/questRules';

const messages = {
  header: { id: 'Learn.components.Quest.Congrats.header', defaultMessage: 'Congratulations' },
  heading: { id: 'Learn.components.Quest.Congrats.heading', defaultMessage: 'You have completed the quest' },
  earned: { id: 'Learn.components.Quest.Congrats.earned', defaultMessage: 'You earned' },
};

/** What a completed quest has paid. */
export function Congrats() {
  const container = useAppSelector(getSelectedQuestContainer);
  if (!isQuestCompleted(container)) return null;
  // An earned amount that is missing is shown as 0. The hands come after the card, so they are
  // drawn on top of it.
  return (
    <View style={styles.box}>
      <LinearGradient
        colors={['rgb(190, 128, 30)', 'rgb(170, 81, 71)']}
        start={{ x: 0.5, y: -0.1 }}
        end={{ x: 0.7, y: 1.3 }}
        style={styles.card}
      >
        <TextStyles.TitleS role="heading">
          <FormattedMessage {...messages.header} />
        </TextStyles.TitleS>
        <TextStyles.BodyM style={styles.heading}>
          <FormattedMessage {...messages.heading} />
        </TextStyles.BodyM>
        <RozivPill
          type={RozivPillType.DARK}
          text={<FormattedMessage {...messages.earned} />}
          amount={getEarnedAmount(container) ?? 0}
          currency={getRewardToken(container)}
          style={styles.pill}
        />
      </LinearGradient>
      <FastImage source={clapping} aria-hidden resizeMode="contain" style={styles.hands} />
    </View>
  );
}

/**
 * The hands are 84 high, and 25 of that lies over the card. The box therefore gets 84 - 25 = 59 as
 * top padding, which is where the card begins. A change to either number moves the card along.
 */
const HANDS_HEIGHT = rem(84);
const HANDS_IN_CARD = rem(25);

/**
 * The card's top padding of 36 is more than the 25 covered by the hands, which leaves 11 between
 * them and the header.
 */
const styles = StyleSheet.create({
  box: { paddingTop: HANDS_HEIGHT - HANDS_IN_CARD, marginBottom: rem(16) },
  card: {
    alignItems: 'center',
    gap: rem(4),
    padding: rem(20),
    paddingTop: rem(36),
    borderRadius: rem(16),
  },
  heading: { textAlign: 'center' },
  pill: { marginTop: rem(12) },
  hands: { position: 'absolute', top: 0, alignSelf: 'center', width: rem(112), height: HANDS_HEIGHT },
});
