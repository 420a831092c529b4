/*
 * Draws the home screen's voting card, a pressable HomeCard with a background picture, a
 * decorative motif and a text column on top. The card and the button inside it share one handler,
 * so a press on either goes to the Votes screen. The texts come from react-intl messages, and the
 * component takes no props and keeps no state.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import background from 'assets/images/home/bg_vote_main.webp';
import hands from 'assets/images/home/bg_vote_main_hands.webp';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { mirrored } from 'libs/design-kit/mirrored';
import { ButtonColor, ButtonSize, Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { CardButton, CardMotif, CardPicture, HomeCard, cardSpacing } from './HomeCard';

const messages = {
  heading: { id: 'Dashboard.components.Dashboard.VoteMainCard.heading', defaultMessage: 'Voting' },
  descriptions: {
    id: 'Dashboard.components.Dashboard.VoteMainCard.descriptions',
    defaultMessage: 'Shape the future by making your voice heard',
  },
  action: { id: 'Dashboard.components.Dashboard.VoteMainCard.action', defaultMessage: 'Learn more' },
};

/** Leads to all polls. */
export function VoteMainCard() {
  // The handler is made once per render and given to both HomeCard and CardButton, so the two
  // can't drift apart in where they lead.
  const { navigate } = useAppNavigation();
  const open = () => navigate('Votes');
  return (
    <HomeCard onPress={open} style={cardSpacing}>
      <CardPicture source={background} />
      <CardMotif source={hands} ratio={557 / 499} style={[styles.hands, mirrored]} />
      <View style={styles.content}>
        <FittedLine as={TextStyles.TitleL}>
          <FormattedMessage {...messages.heading} />
        </FittedLine>
        <TextStyles.BodyM style={styles.description}>
          <FormattedMessage {...messages.descriptions} />
        </TextStyles.BodyM>
        <CardButton color={ButtonColor.SEMIWHITE} size={ButtonSize.SMALL} onPress={open}>
          <FormattedMessage {...messages.action} />
        </CardButton>
      </View>
    </HomeCard>
  );
}

/**
 * The motif is 120% of its parent's height, capped at rem(240), and its negative offsets push it
 * past the bottom and end edges. The description keeps to 42% of the width so that it leaves room
 * for the motif, but not below rem(130): of 300 points 42% is 126, so a minimum of 130 would win,
 * while of 400 it is 168 and the percentage holds.
 */
const styles = StyleSheet.create({
  hands: { height: '120%', maxHeight: rem(240), end: -rem(20), bottom: -rem(18) },
  content: { alignItems: 'flex-start', padding: rem(16) },
  description: {
    width: '42%',
    minWidth: rem(130),
    marginTop: rem(4),
    marginBottom: rem(16),
    color: Colors.white80,
  },
});
