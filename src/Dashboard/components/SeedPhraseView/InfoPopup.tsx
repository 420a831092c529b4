/*
 * Shows the explanation of the secret phrase in a popup card that scrolls when the text is too
 * long. It takes `PopupBodyProps`, so a popup presenter can use it as its body, and `close` goes
 * straight on to the card. The popup holds no state of its own.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { newSecretPhraseScreen } from 'src/shared/testIds';
import { PopupCard } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { PopupScrollView } from 'src/shared/ui/PopupPresenter/PopupScrollView';

/**
 * react-intl looks a text up by `id` and falls back to `defaultMessage` when the language has no
 * entry, so a changed id loses its translations.
 */
const messages = {
  title: { id: 'Dashboard.components.SeedPhraseView.InfoPopup.title', defaultMessage: 'Your secret phrase' },
  description: {
    id: 'Dashboard.components.SeedPhraseView.InfoPopup.description',
    defaultMessage:
      'Your secret phrase is your blockchain login. If you lose it, no one (not even the Roziv wallet team) can recover it, and you will lose your funds.{br}{br}Never give this secret phrase to anyone or you could lose your assets.{br}This phrase will replace your old login method (Ravovozod app and email link). You will need to use this secret phrase next time you log in.',
  },
};

export const InfoPopup = ({ close }: PopupBodyProps) => (
  <PopupCard onClose={close}>
    <PopupScrollView style={styles.panel} contentContainerStyle={styles.texts}>
      <TextStyles.TitleS role="heading" style={styles.title} testID={newSecretPhraseScreen.infoTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <TextStyles.BodyM testID={newSecretPhraseScreen.infoDescription}>
        <FormattedMessage {...messages.description} />
      </TextStyles.BodyM>
    </PopupScrollView>
  </PopupCard>
);

/**
 * The height limit sits on the scroll view and the padding on its content, so a long text scrolls
 * together with its margins.
 */
const styles = StyleSheet.create({
  panel: { maxHeight: rem(528), backgroundColor: '#23104A' },
  texts: { gap: rem(12), padding: rem(24) },
  title: { marginEnd: rem(24), color: Colors.pink },
});
