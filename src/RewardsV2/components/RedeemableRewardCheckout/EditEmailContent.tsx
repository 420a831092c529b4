/*
 * Asks for the address to which the receipt goes. The typed text lives here and reaches the parent
 * only through onConfirm, so cancelling drops it without touching the address in use.
 */
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { TextInput, TextInputState } from 'src/shared/ui/TextInput';
import { TextInputColor } from 'src/shared/ui/TextInput/config';
import { isValidEmail } from 'src/utils/email';

const messages = {
  title: {
    id: 'RewardsV2.components.RedeemableRewardCheckout.EditEmailContent.title',
    defaultMessage: 'Confirm your email',
  },
  subtitle: {
    id: 'RewardsV2.components.RedeemableRewardCheckout.EditEmailContent.subtitle',
    defaultMessage: 'We will send your receipt to your email address',
  },
  confirm: {
    id: 'RewardsV2.components.RedeemableRewardCheckout.EditEmailContent.confirm',
    defaultMessage: 'Confirm email',
  },
  cancel: {
    id: 'RewardsV2.components.RedeemableRewardCheckout.EditEmailContent.cancel',
    defaultMessage: 'Cancel',
  },
};

/**
 * The email may be empty, as for a user who has given none; the field then starts blank. What
 * cancelling means is left to the parent, which either shows the cards again or closes the sheet.
 */
interface Props {
  email: string;
  onConfirm: (email: string) => void;
  onCancel: () => void;
}

export function EditEmailContent({ email, onConfirm, onCancel }: Props) {
  // Only the first value of the prop is taken, so a later change wouldn't replace what the user is
  // typing. Content unmounts the form when it leaves the editing state, so each new edit starts
  // from the current address.
  const [text, setText] = useState(email);

  // The confirm button stays disabled until the text passes isValidEmail, so the parent gets only
  // text that passed, exactly as typed. The field has no visible label, and the form's title
  // serves as its accessible name.
  return (
    <View style={styles.card}>
      <TextStyles.TitleS role="heading">
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <TextStyles.BodyS style={styles.subtitle}>
        <FormattedMessage {...messages.subtitle} />
      </TextStyles.BodyS>
      <TextInput
        small
        aria-label={useIntl().formatMessage(messages.title)}
        color={TextInputColor.DARK}
        state={text ? TextInputState.DEFAULT : TextInputState.EMPTY}
        value={text}
        onChangeText={setText}
        keyboardType="email-address"
        autoComplete="email"
        style={styles.field}
        testID={rewardsScreen.emailAddressInput}
      />
      <Button
        color={ButtonColor.WHITE}
        disabled={!isValidEmail(text)}
        onPress={() => onConfirm(text)}
        testID={rewardsScreen.emailConfirmButton}
      >
        <FormattedMessage {...messages.confirm} />
      </Button>
      <Button
        type={ButtonType.TERTIARY}
        color={ButtonColor.WHITE}
        onPress={onCancel}
        testID={rewardsScreen.emailCancelButton}
      >
        <FormattedMessage {...messages.cancel} />
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: rem(4),
    padding: rem(16),
    paddingBottom: rem(4),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  subtitle: { color: Colors.white60 },
  field: { marginTop: rem(12), marginBottom: rem(16) },
});
