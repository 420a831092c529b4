/*
 * Shows one email field with a back button and a confirm button. The typed text lives in local
 * state and leaves only through onContinue, so going back drops it. The sheet saves nothing
 * itself.
 */
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { View } from 'react-native';
import { Button } from 'src/shared/design';
import { useFocusHandler } from 'src/shared/hooks/useFocusHandler';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { TextInput, TextInputState } from 'src/shared/ui/TextInput';
import { isValidEmail } from 'src/utils/email';
import { looks } from './looks';

const messages = {
  placeholder: { id: 'Rewards.components.RewardOptIn.EditEmailSheet.placeholder', defaultMessage: 'Email' },
  titleAdd: { id: 'Rewards.components.RewardOptIn.EditEmailSheet.titleAdd', defaultMessage: 'Add email' },
  titleEdit: { id: 'Rewards.components.RewardOptIn.EditEmailSheet.titleEdit', defaultMessage: 'New email' },
  description: {
    id: 'Rewards.components.RewardOptIn.EditEmailSheet.description',
    defaultMessage: 'Type in your email',
  },
  confirm: { id: 'Rewards.components.RewardOptIn.EditEmailSheet.confirm', defaultMessage: 'Confirm email' },
};

interface Props {
  /**
   * Also picks the title: a missing or empty address shows "Add email", any other shows "New
   * email".
   */
  email?: string;
  /**
   * Gets the field's text with no trimming here, and only while isValidEmail accepts it, since the
   * button is disabled otherwise.
   */
  onContinue: (email: string) => void;
  onBack: () => void;
}

export function EditEmailSheet({ email, onContinue, onBack }: Props) {
  const intl = useIntl();
  // The prop only seeds the field. If email changes while the sheet stays mounted, the text keeps
  // what it had, so nothing the user typed is overwritten.
  const [text, setText] = useState(email ?? '');
  const { textInputRef } = useFocusHandler(true);

  return (
    <>
      <NavigationBar
        ignoreSafeArea
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={onBack}
        title={<FormattedMessage {...(email ? messages.titleEdit : messages.titleAdd)} />}
      />
      <View style={looks.step}>
        <TextInput
          ref={textInputRef}
          small
          state={TextInputState.DEFAULT}
          value={text}
          onChangeText={setText}
          placeholder={intl.formatMessage(messages.placeholder)}
          description={messages.description}
          keyboardType="email-address"
          textContentType="emailAddress"
          autoComplete="email"
          returnKeyType="next"
          allowFontScaling={false}
        />
        <Button disabled={!isValidEmail(text)} onPress={() => onContinue(text)}>
          <FormattedMessage {...messages.confirm} />
        </Button>
      </View>
      <KeyboardAvoidingView />
    </>
  );
}
