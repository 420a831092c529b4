/*
 * Shows the end of an entry: a celebration, the address the results go to and a Close button. It
 * holds no state, and closing is left to the caller.
 */
import { FormattedMessage } from 'react-intl';
import { View } from 'react-native';
import { Button, ButtonColor, ButtonType, TextStyles, rem } from 'src/shared/design';
import { Confetti } from 'src/shared/ui/Confetti';
import { ThumbsUp } from 'src/shared/ui/ThumbsUp';
import { looks } from './looks';

/**
 * These objects are spread into FormattedMessage, so they must keep the id and defaultMessage
 * shape. react-intl falls back to defaultMessage when the locale has no text for the id.
 */
const messages = {
  title: {
    id: 'Rewards.components.RewardOptIn.EmailCongratsSheet.title',
    defaultMessage: 'You’re in the prize draw',
  },
  heading: {
    id: 'Rewards.components.RewardOptIn.EmailCongratsSheet.heading',
    defaultMessage: 'We’ll let you know if you win',
  },
  emailPlaceholder: {
    id: 'Rewards.components.RewardOptIn.EmailCongratsSheet.emailPlaceholder',
    defaultMessage: 'We’ll send the rewards results to',
  },
  close: { id: 'Rewards.components.RewardOptIn.EmailCongratsSheet.close', defaultMessage: 'Close' },
};

/**
 * React renders nothing for an undefined email, so the card then keeps its caption with no address
 * below it.
 */
export const EmailCongratsSheet = ({ email, onClose }: { email?: string; onClose: () => void }) => (
  <View style={looks.step}>
    <Confetti />
    <ThumbsUp size={rem(120)} />
    <TextStyles.TitleM role="heading" style={looks.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    <TextStyles.BodyM style={looks.text}>
      <FormattedMessage {...messages.heading} />
    </TextStyles.BodyM>
    <View style={looks.card}>
      <TextStyles.BodyS style={looks.text}>
        <FormattedMessage {...messages.emailPlaceholder} />
      </TextStyles.BodyS>
      <TextStyles.CalloutL style={looks.title}>{email}</TextStyles.CalloutL>
    </View>
    <Button type={ButtonType.SECONDARY} color={ButtonColor.WHITE} onPress={onClose}>
      <FormattedMessage {...messages.close} />
    </Button>
  </View>
);
