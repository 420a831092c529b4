/*
 * Shows the entry rule as a card with a heading, a caption and one button. EmployeeToggle hands it
 * to PopupPresenter as the body, and the button calls the close function it receives.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { Button, Colors, TextStyles, rem } from 'src/shared/design';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { looks } from '../looks';

const messages = {
  heading: {
    id: 'Rewards.components.RewardOptIn.EmployeeToggle.Popup.heading',
    defaultMessage: 'Entry qualifications',
  },
  caption: {
    id: 'Rewards.components.RewardOptIn.EmployeeToggle.Popup.caption',
    defaultMessage:
      'Only team members who have completed their 3-month probation period are eligible to participate in the prize draw.',
  },
  action: {
    id: 'Rewards.components.RewardOptIn.EmployeeToggle.Popup.action',
    defaultMessage: 'I understand',
  },
};

/**
 * The width is a hook's result read during render, so the call must stay unconditional. The card
 * takes three quarters of the frame: 400 wide gives 300.
 */
export const Popup = ({ close }: PopupBodyProps) => (
  <View style={[styles.card, { width: useFrameSize().width * 0.75 }]}>
    <TextStyles.TitleS role="heading" style={looks.title}>
      <FormattedMessage {...messages.heading} />
    </TextStyles.TitleS>
    <TextStyles.BodyS style={looks.text}>
      <FormattedMessage {...messages.caption} />
    </TextStyles.BodyS>
    <Button onPress={close} style={styles.action}>
      <FormattedMessage {...messages.action} />
    </Button>
  </View>
);

/**
 * The button's margin adds to the card's gap, so it sits rem(8) plus rem(12) below the caption.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    gap: rem(8),
    padding: rem(24),
    borderRadius: rem(20),
    backgroundColor: Colors.mediumPurple,
  },
  action: { marginTop: rem(12) },
});
