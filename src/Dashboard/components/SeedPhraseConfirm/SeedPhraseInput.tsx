/*
 * Puts a heading above the word choices for the missing word of a phrase. It keeps no state: the
 * props go to `WordChoices` unchanged, so choices and their handling are defined by `ChoicesProps`
 * there.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import { newSecretPhraseScreen } from 'src/shared/testIds';
import { WordChoices, type ChoicesProps } from './WordChoices';

const messages = {
  heading: {
    id: 'Dashboard.components.SeedPhraseConfirm.SeedPhraseInput.heading',
    defaultMessage: 'Choose the word that is missing',
  },
};

export const SeedPhraseInput = (props: ChoicesProps) => (
  <>
    <TextStyles.CalloutL style={styles.heading} testID={newSecretPhraseScreen.seedPhraseInputHeading}>
      <FormattedMessage {...messages.heading} />
    </TextStyles.CalloutL>
    <WordChoices {...props} />
  </>
);

const styles = StyleSheet.create({
  heading: { marginBottom: rem(16), textAlign: 'center' },
});
