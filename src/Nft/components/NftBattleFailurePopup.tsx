/*
 * Shows a popup with a warning, a general error title and a button to try again. It holds no state
 * and does not know what failed; both ways out are callbacks from its owner.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, ButtonSize, rem, TextStyles } from 'src/shared/design';
import { PopupCard } from 'src/shared/ui/PopupPresenter/PopupCard';
import { WarningIcon } from './icons';

const messages = {
  title: { id: 'Nft.components.NftBattleFailurePopup.title', defaultMessage: 'Something went wrong' },
  action: { id: 'Nft.components.NftBattleFailurePopup.action', defaultMessage: 'Try again' },
};

/**
 * Trying again does not call customClose, so an owner who wants the popup gone on a retry has to
 * close it in tryAgain.
 */
interface Props {
  tryAgain: () => void;
  customClose: () => void;
}

/** Leaves it to its owner to close it. */
export const NftBattleFailurePopup = ({ tryAgain, customClose }: Props) => (
  <PopupCard onClose={customClose}>
    <View style={styles.content}>
      <WarningIcon />
      <TextStyles.TitleM role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleM>
      <Button size={ButtonSize.SMALL} color={ButtonColor.WHITE} onPress={tryAgain}>
        <FormattedMessage {...messages.action} />
      </Button>
    </View>
  </PopupCard>
);

/**
 * The title's margins alone set the distance to the icon and the button.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: rem(16), paddingVertical: rem(24) },
  title: { marginTop: rem(16), marginBottom: rem(24), textAlign: 'center' },
});
