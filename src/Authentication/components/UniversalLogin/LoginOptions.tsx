/*
 * Lists the kinds of login text that the field accepts as radio chips and lets the user pick one
 * by hand. A press stores the choice and reports it to analytics, but marks nothing here. The lit
 * chip follows currentOption, which the parent passes in, so a pick shows only once it comes back
 * that way.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { universalLoginEvent } from 'src/shared/analytics/loginEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { RavovozodSignIcon } from 'src/shared/ravovozod/logos';
import { useAppDispatch } from 'src/shared/store/hooks';
import { authenticationActions, type LoginOption as Option } from '../../store';
import { LoginOption } from './LoginOption';
import { PrivateKeyIcon, SeedPhraseIcon } from './optionIcons';

const messages = {
  simplifiedTitle: {
    id: 'Authentication.components.UniversalLogin.LoginOptions.simplifiedTitle',
    defaultMessage: 'Login to your account by typing one of the accepted methods:',
  },
  ravovozodUsername: {
    id: 'Authentication.components.UniversalLogin.LoginOptions.ravovozodUsername',
    defaultMessage: 'Ravovozod username',
  },
  seedPhrase: {
    id: 'Authentication.components.UniversalLogin.LoginOptions.seedPhrase',
    defaultMessage: 'Secret phrase',
  },
  privateKey: {
    id: 'Authentication.components.UniversalLogin.LoginOptions.privateKey',
    defaultMessage: 'Private key',
  },
};

/**
 * The order here is the order on screen. The const assertion keeps each option a literal type;
 * without it they would widen to string and not fit the Option that pick takes. The option unknown
 * has no chip, so it leaves all of them unlit.
 */
const chips = [
  { option: 'ravovozod_username', Icon: RavovozodSignIcon, text: messages.ravovozodUsername },
  { option: 'seed_phrase', Icon: SeedPhraseIcon, text: messages.seedPhrase },
  { option: 'private_key', Icon: PrivateKeyIcon, text: messages.privateKey },
] as const;

/** What the field accepts, with the kind that it holds lit up. */
export function LoginOptions({ currentOption }: { currentOption: Option }) {
  const dispatch = useAppDispatch();

  // The flag isSelectedByUser tells the store that the option comes from a press. Pressing the lit
  // chip dispatches and tracks again.
  const pick = (option: Option) => {
    dispatch(authenticationActions.setSelectedLoginOption({ option, isSelectedByUser: true }));
    analytics.trackEvent(universalLoginEvent.LOGIN_OPTION_CLICKED, { option });
  };

  return (
    <View style={styles.options}>
      <TextStyles.Footnote style={styles.title}>
        <FormattedMessage {...messages.simplifiedTitle} />
      </TextStyles.Footnote>
      <View role="radiogroup" style={styles.chips}>
        {chips.map(({ option, ...chip }) => (
          <LoginOption
            key={option}
            {...chip}
            isActive={option === currentOption}
            onPress={() => pick(option)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  options: { gap: rem(12), padding: rem(8) },
  title: { color: Colors.white60 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: rem(8) },
});
