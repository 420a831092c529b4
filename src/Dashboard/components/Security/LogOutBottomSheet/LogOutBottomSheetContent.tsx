/*
 * Asks the user to confirm a log-out. One selector decides whether the way back in hangs on the
 * activation email, and its answer picks both the body text and the label of the confirming
 * button, so the two can't disagree. Confirming records the click and clears the app's state,
 * while cancelling just goes back.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import door from 'assets/images/security/exit.webp';
import type { RootState } from 'src/App/store/rootReducer';
import {
  getHasMagicKey,
  getIsSecuredWithOriginalSeedPhrase,
} from '../../../store/security/securitySelectors';
import { analytics } from 'src/shared/analytics/analytics';
import { profileEvent } from 'src/shared/analytics/profileEvents';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { clearState } from 'src/shared/store/clearState';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { profileScreen } from 'src/shared/testIds';
import { boldChunk } from 'src/shared/ui/chunk';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { FaintButton } from '../FaintButton';
import { SecuritySheet } from '../SecuritySheet';

/**
 * The line breaks in the two bodies are part of the text, and the Bold tag in bodyNoMagicKeys
 * needs a matching value wherever that message is formatted.
 */
const messages = {
  title: {
    id: 'Dashboard.components.Security.LogOutBottomSheet.LogOutBottomSheetContent.title',
    defaultMessage: 'Leaving already?',
  },
  body: {
    id: 'Dashboard.components.Security.LogOutBottomSheet.LogOutBottomSheetContent.body',
    defaultMessage:
      'Don’t worry, your wallet is safe!\nYou can easily access it again using your current login method.',
  },
  bodyNoMagicKeys: {
    id: 'Dashboard.components.Security.LogOutBottomSheet.LogOutBottomSheetContent.bodyNoMagicKeys',
    defaultMessage:
      'Don’t worry, you can always log back in\nusing the link in your email.\n<Bold>Make sure you haven’t deleted it!</Bold>\n\nIf you want to check, search for “ROZIV wallet backup code” in your email.',
  },
  action: {
    id: 'Dashboard.components.Security.LogOutBottomSheet.LogOutBottomSheetContent.action',
    defaultMessage: 'Log out',
  },
  actionNoMagicKeys: {
    id: 'Dashboard.components.Security.LogOutBottomSheet.LogOutBottomSheetContent.actionNoMagicKeys',
    defaultMessage: 'I understand, continue',
  },
  cancel: {
    id: 'Dashboard.components.Security.LogOutBottomSheet.LogOutBottomSheetContent.cancel',
    defaultMessage: 'Cancel',
  },
};

/**
 * Both halves must hold: the original phrase still secures the account, and there is no magic key.
 * Someone with the original phrase and a magic key gets false, and so the milder text.
 */
const getDependsOnEmail = (state: RootState) =>
  getIsSecuredWithOriginalSeedPhrase(state) && !getHasMagicKey(state);

export function LogOutBottomSheetContent() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const dependsOnEmail = useAppSelector(getDependsOnEmail);

  // The click is recorded before the clearing starts, so the event doesn't depend on what the
  // state still holds afterwards. The clearing isn't awaited, and nothing here closes the sheet
  // after it.
  const logOut = () => {
    analytics.trackEvent(profileEvent.ITEM_CLICKED, { item: 'logout' });
    void clearState(dispatch);
  };

  // Bold is passed along with either body; react-intl ignores a value that the chosen message
  // doesn't use.
  return (
    <SecuritySheet handleComponent={null} contentStyle={styles.sheet} testID={profileScreen.logoutPopup}>
      <FastImage source={door} style={styles.picture} />
      <TextStyles.TitleS role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <TextStyles.BodyS style={styles.body}>
        <FormattedMessage
          {...(dependsOnEmail ? messages.bodyNoMagicKeys : messages.body)}
          values={{ Bold: boldChunk }}
        />
      </TextStyles.BodyS>
      <TastyButton onPress={logOut} testID={profileScreen.confirmLogoutButton}>
        <FormattedMessage {...(dependsOnEmail ? messages.actionNoMagicKeys : messages.action)} />
      </TastyButton>
      <FaintButton onPress={goBack}>
        <FormattedMessage {...messages.cancel} />
      </FaintButton>
    </SecuritySheet>
  );
}

/**
 * Margins add to the gap: the title stands rem(8) + rem(16) = rem(24) below the picture, and the
 * first button rem(8) + rem(32) = rem(40) below the body. The picture takes its height from its
 * width, so at 343 wide it is 150 high.
 */
const styles = StyleSheet.create({
  sheet: { gap: rem(8), paddingTop: rem(16) },
  picture: { width: '100%', aspectRatio: 343 / 150, borderRadius: rem(12) },
  title: { marginTop: rem(16), textAlign: 'center' },
  body: { marginBottom: rem(32), color: Colors.white80, textAlign: 'center' },
});
