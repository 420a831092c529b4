/*
 * Presents the new phrase in two states, covered with a button to reveal it, or open with the word
 * grid and a copy button. The parent owns the state: a press on reveal calls `onShowPhrase`, and
 * the words appear once `isHidden` comes back false. The heading and the warning stay in both
 * states.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text } from 'react-native';
import { Colors } from 'src/shared/design';
import { newSecretPhraseScreen } from 'src/shared/testIds';
import { ButtonType as TastyButtonType, TastyButton } from 'src/shared/ui/TastyButton';
import type { SeedPhraseKey } from '../../store/security/replaceSeedPhrase';
import { CoveredPhrase } from '../SeedPhraseView/CoveredPhrase';
import { PhraseHeading } from '../SeedPhraseView/PhraseScreen';
import { SeedPhrase as WordGrid } from '../SeedPhraseView/SeedPhrase';
import { CopyButton } from './CopyButton';
import { Warning } from './Warning';

const messages = {
  heading: {
    id: 'Dashboard.components.NewSecretPhrase.SeedPhrase.heading',
    defaultMessage: 'Your new secret phrase',
  },
  description: {
    id: 'Dashboard.components.NewSecretPhrase.SeedPhrase.description',
    defaultMessage:
      'Write down these 12 words or store securely in a password manager. The order is important!{br}{br}Don’t lose it or you will lose access to your $ROZIV.',
  },
  viewAction: {
    id: 'Dashboard.components.NewSecretPhrase.SeedPhrase.viewAction',
    defaultMessage: 'Reveal secret phrase',
  },
};

interface Props {
  isHidden: boolean;
  /**
   * Present even while the phrase is hidden; `isHidden` decides whether its words are rendered.
   */
  secretKey: SeedPhraseKey;
  onShowPhrase: () => void;
  onCopy: () => void;
}

/**
 * While covered, the word grid is not mounted at all, so the words are absent from the view tree
 * and not merely painted over. The copy button and a press on the grid share `onCopy`, so both
 * ways of copying behave alike.
 */
export const SeedPhrase = ({ isHidden, secretKey, onShowPhrase, onCopy }: Props) => (
  <>
    <PhraseHeading
      heading={<FormattedMessage {...messages.heading} />}
      description={<FormattedMessage {...messages.description} />}
    />
    {isHidden ? (
      <CoveredPhrase>
        <TastyButton type={TastyButtonType.SECONDARY} onPress={onShowPhrase}>
          <Text style={styles.reveal} testID={newSecretPhraseScreen.showButton}>
            <FormattedMessage {...messages.viewAction} />
          </Text>
        </TastyButton>
      </CoveredPhrase>
    ) : (
      <>
        <CopyButton onPress={onCopy} />
        <WordGrid phrase={secretKey.seedPhrase} onPress={onCopy} />
      </>
    )}
    <Warning />
  </>
);

const styles = StyleSheet.create({
  reveal: { color: Colors.black },
});
