/*
 * Draws the login button at the foot of the secret phrase screen. It decides nothing itself: the
 * caller says whether the button is enabled and how far it must be raised.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import { onboarding } from 'src/shared/testIds';
import { ButtonLabel, GradientButton } from './GradientButton';

const messages = {
  action: { id: 'Authentication.components.SecretPhraseAction.action', defaultMessage: 'Log in' },
};

interface Props {
  /** What the keyboard or the phone's own bar covers of the screen. */
  bottomInset: number;
  /**
   * Sets the look, the label's colour and the button's own disabled state together, so a button
   * that ignores presses also looks flat and dim.
   */
  disabled: boolean;
  onPress: () => void;
}

/**
 * The inset is a margin outside the panel's padding, so the gap of rem(16) under the button
 * remains when the keyboard raises it.
 */
export const SecretPhraseAction = ({ bottomInset, disabled, onPress }: Props) => (
  <View style={[styles.panel, { marginBottom: bottomInset }]}>
    <GradientButton
      look={disabled ? 'flat' : 'pink'}
      disabled={disabled}
      onPress={onPress}
      testID={onboarding.loginButton}
    >
      <ButtonLabel color={disabled ? Colors.white30 : Colors.white}>
        <FormattedMessage {...messages.action} />
      </ButtonLabel>
    </GradientButton>
  </View>
);

const styles = StyleSheet.create({ panel: { padding: rem(16), paddingTop: rem(8) } });
