/*
 * Asks for two confirmations before a new wallet is made: that the user isn't from an excluded
 * territory and that the terms are accepted. Both switches are local state, and together they
 * enable the one button that starts creation. The captions carry links: one opens the list of
 * territories in a popup over the sheet, the others open documents in the in-app browser.
 */
import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef, useState, type ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { socialLoginEvent } from 'src/shared/analytics/loginEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { openUrlInApp, warmupInAppBrowser } from 'src/shared/links/inAppBrowser';
import { defaultInternalLinks } from 'src/shared/links/defaultLinks';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { useRecoverWallet } from '../../../hooks/useRecoverWallet';
import { ButtonLabel, GradientButton } from '../../GradientButton';
import { CountriesWarningPopup } from '../CountriesWarningPopup';
import { SwitchRow } from './SwitchRow';

const messages = {
  title: {
    id: 'Authentication.components.Login.CreateAccountBottomSheet.BottomSheetContent.title',
    defaultMessage: 'Before we continue',
  },
  checkboxConfirmTitle: {
    id: 'Authentication.components.Login.CreateAccountBottomSheet.BottomSheetContent.checkboxConfirmTitle',
    defaultMessage: 'I confirm I am not from:',
  },
  checkboxConfirmCaption: {
    id: 'Authentication.components.Login.CreateAccountBottomSheet.BottomSheetContent.checkboxConfirmCaption',
    defaultMessage: 'Albania, Cambodia ... <Link>See more</Link>',
  },
  checkboxAcceptTitle: {
    id: 'Authentication.components.Login.CreateAccountBottomSheet.BottomSheetContent.checkboxAcceptTitle',
    defaultMessage: 'I accept the terms and policies',
  },
  checkboxAcceptCaption: {
    id: 'Authentication.components.Login.CreateAccountBottomSheet.BottomSheetContent.checkboxAcceptCaption',
    defaultMessage: '<Terms>Terms and Conditions</Terms> & <Privacy>Privacy Policy</Privacy>',
  },
  action: {
    id: 'Authentication.components.Login.CreateAccountBottomSheet.BottomSheetContent.action',
    defaultMessage: 'Create my wallet',
  },
};

/**
 * Builds a handler for a tag in a message: the first call takes the action, the second the text
 * inside the tag, such as "See more" for Link. The tag names in the translations must match the
 * keys given in values.
 */
const link = (onPress: () => void) => (text: ReactNode) => (
  <Text role="link" onPress={onPress} style={styles.link}>
    {text}
  </Text>
);
const linkTo = (url: string) => link(() => openUrlInApp(url));

export function BottomSheetContent() {
  const { formatMessage } = useIntl();
  const { dismissAll } = useBottomSheetModal();
  const { createWallet } = useRecoverWallet();
  // Either address may be missing, and each falls back on its own: with only privacy configured,
  // the terms link uses the default and the privacy link the configured one.
  const { terms, privacy } = useInternalLinks();
  const countries = useRef<PopupHandle>(null);
  // Both start as false and live only as long as this content is mounted, so a fresh mount asks
  // again.
  const [isCountryConfirmed, setCountryConfirmed] = useState(false);
  const [areTermsAccepted, setTermsAccepted] = useState(false);
  // The button's look, its label's colour and its disabled state all follow this one value. With a
  // single switch on, it stays flat, dimmed and disabled.
  const isReady = isCountryConfirmed && areTermsAccepted;

  // Prepares the browser before a link is pressed. void drops the result, so nothing is handed
  // back to useMount.
  useMount(() => void warmupInAppBrowser());

  // This doesn't check the confirmations itself; the disabled button is what keeps it from running
  // early, so any other caller would have to test isReady.
  const create = () => {
    analytics.trackEvent(socialLoginEvent.CREATE_CLICKED);
    // Closes every open modal sheet, not just this one, so that none covers what creation shows
    // next. Creation isn't awaited, and its outcome isn't handled here.
    dismissAll();
    void createWallet();
  };

  return (
    <>
      <TextStyles.TitleS role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <View style={styles.divider} />
      <SwitchRow
        title={formatMessage(messages.checkboxConfirmTitle)}
        caption={
          <FormattedMessage
            {...messages.checkboxConfirmCaption}
            values={{ Link: link(() => countries.current?.present()) }}
          />
        }
        value={isCountryConfirmed}
        onPress={() => setCountryConfirmed(!isCountryConfirmed)}
      />
      <SwitchRow
        title={formatMessage(messages.checkboxAcceptTitle)}
        caption={
          <FormattedMessage
            {...messages.checkboxAcceptCaption}
            values={{
              // Nobody can accept what they can't open.
              Terms: linkTo(terms || defaultInternalLinks.terms),
              Privacy: linkTo(privacy || defaultInternalLinks.privacy),
            }}
          />
        }
        value={areTermsAccepted}
        onPress={() => setTermsAccepted(!areTermsAccepted)}
      />
      <GradientButton
        look={isReady ? 'pink' : 'flat'}
        disabled={!isReady}
        onPress={create}
        style={styles.action}
      >
        <ButtonLabel color={isReady ? Colors.white : Colors.white30}>
          <FormattedMessage {...messages.action} />
        </ButtonLabel>
      </GradientButton>
      <PopupPresenter ref={countries} component={CountriesWarningPopup} tapBackgroundToClose />
    </>
  );
}

/**
 * The divider's margin of -16 on both sides lets the line run past the edges of the content.
 */
const styles = StyleSheet.create({
  title: { marginTop: rem(8), textAlign: 'center' },
  divider: {
    height: 1,
    marginTop: rem(20),
    marginBottom: rem(8),
    marginHorizontal: rem(-16),
    backgroundColor: Colors.white10,
  },
  link: { color: Colors.white80, textDecorationLine: 'underline' },
  action: { marginTop: rem(20) },
});
