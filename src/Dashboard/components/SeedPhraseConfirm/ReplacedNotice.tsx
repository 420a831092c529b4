/*
 * Presents a popup when the store holds the public key of a replacement that the user hasn't been
 * told about. The current route decides whether it appears, which text it shows and where closing
 * it leads.
 */
import { FormattedMessage } from 'react-intl';
import { Button } from 'src/shared/design';
import { navigate, navigationRef } from 'src/shared/navigation/appNavigation';
import { useCurrentRouteName } from 'src/shared/navigation/useCurrentRouteName';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { PopupPresenter, type PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import type { PhraseKeys } from '../../navigation/securityRoutes';
import { getUntoldPublicKey } from '../../store/security/securitySelectors';
import { securityActions } from '../../store/security/securitySlice';
import { PhrasePopup } from '../SeedPhraseView/PhrasePopup';

const messages = {
  title: {
    id: 'Dashboard.components.SeedPhraseConfirm.ReplacedNotice.title',
    defaultMessage: 'Your new secret phrase counts',
  },
  description: {
    id: 'Dashboard.components.SeedPhraseConfirm.ReplacedNotice.description',
    defaultMessage:
      'The phrase that you confirmed has replaced the old one, which no longer works. Log in with it from now on. You can check its words under Security.',
  },
  earlier: {
    id: 'Dashboard.components.SeedPhraseConfirm.ReplacedNotice.earlier',
    defaultMessage:
      'An earlier attempt went through after all. The phrase that you wrote down then is the one that counts, not the one you have just been shown. You can check its words under Security.',
  },
  action: { id: 'Dashboard.components.SeedPhraseConfirm.ReplacedNotice.action', defaultMessage: 'Got it' },
};

/** Tells of a replacement that has ended without the screen of its phrase: after a restart, or during another attempt. */
export function ReplacedNotice() {
  const dispatch = useAppDispatch();
  const publicKey = useAppSelector(getUntoldPublicKey);
  const routeName = useCurrentRouteName();
  // On these two routes the parameters may hold the phrase on display. On other routes they have a
  // different shape, so they are not read as `PhraseKeys`.
  const showsPhrase = routeName === 'SeedPhraseView' || routeName === 'SeedPhraseConfirm';
  const params = showsPhrase
    ? (navigationRef.getCurrentRoute()?.params as PhraseKeys | undefined)
    : undefined;
  // Silent if there is nothing to tell, if no route is known yet, or if the screen already shows
  // the phrase that counts. Say key A is untold: a screen with A shows no notice, while one with B
  // gets the text about an earlier attempt. The hooks stand above this return because React needs
  // them to run on every render.
  if (!publicKey || !routeName || params?.key.publicKey === publicKey) return null;

  // A phrase screen that is still open shows words that don't count, so the user is taken to Home.
  // From other routes the user stays where they are.
  const close = () => {
    dispatch(securityActions.userTold());
    if (showsPhrase) navigate('Home', {});
  };
  return (
    <PopupPresenter
      autoPresent
      component={Notice}
      forwardProps={{ isEarlier: Boolean(params) }}
      onClose={close}
    />
  );
}

const Notice = ({ isEarlier, close }: PopupBodyProps & { isEarlier: boolean }) => (
  <PhrasePopup
    title={<FormattedMessage {...messages.title} />}
    description={<FormattedMessage {...(isEarlier ? messages.earlier : messages.description)} />}
  >
    <Button onPress={close}>
      <FormattedMessage {...messages.action} />
    </Button>
  </PhrasePopup>
);
