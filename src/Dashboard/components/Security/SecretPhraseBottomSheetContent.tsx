/*
 * Shows a secret phrase with its dates and a button to copy it. The outer component only unpacks
 * the route's method; Details does the work, getting the phrase from usePhraseOf and the dates
 * from the method. Title and dates don't wait for the phrase, so they appear while it is still
 * loading.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  Colors,
  Icon,
  IconType,
  rem,
  TextStyles,
} from 'src/shared/design';
import { useCopy } from 'src/shared/hooks/useCopy';
import type { ScreenProps } from 'src/shared/navigation/types';
import { withToastProvider } from 'src/shared/toasts';
import { ClosingHandle } from 'src/shared/ui/BottomSheet/ClosingHandle';
import { usePhraseOf } from '../../hooks/security/usePhraseOf';
import type { AuthenticationMethod } from '../../store/security/securityApi';
import { getDateTime, getDaysDiff } from './methodDates';
import { RecoveryMethodCard } from './RecoveryMethodCard';
import { SecuritySheet } from './SecuritySheet';

/**
 * The lastUsed text puts the same amount in twice, once as the number and once to choose the
 * plural: 1 gives “1 day ago”, 3 gives “3 days ago”.
 */
const messages = {
  originalSecretPhrase: {
    id: 'Dashboard.components.Security.SecretPhraseBottomSheetContent.originalSecretPhrase',
    defaultMessage: 'Original secret phrase',
  },
  secretPhrase: {
    id: 'Dashboard.components.Security.SecretPhraseBottomSheetContent.secretPhrase',
    defaultMessage: 'Secret phrase',
  },
  createdAt: {
    id: 'Dashboard.components.Security.SecretPhraseBottomSheetContent.createdAt',
    defaultMessage: 'Created: {date}, {time}',
  },
  lastUsedToday: {
    id: 'Dashboard.components.Security.SecretPhraseBottomSheetContent.lastUsedToday',
    defaultMessage: 'Last used: today',
  },
  lastUsed: {
    id: 'Dashboard.components.Security.SecretPhraseBottomSheetContent.lastUsed',
    defaultMessage: 'Last used: {amount, number} {amount, plural, one {day} other {days}} ago',
  },
  copyAction: {
    id: 'Dashboard.components.Security.SecretPhraseBottomSheetContent.copyAction',
    defaultMessage: 'Copy',
  },
  copied: {
    id: 'Dashboard.components.Security.SecretPhraseBottomSheetContent.copied',
    defaultMessage: 'Phrase copied to clipboard',
  },
};

/**
 * Details is mounted only when the route carries a method, so its hooks can rely on having one.
 * Without it the sheet opens empty.
 */
export const SecretPhraseBottomSheetContent = withToastProvider(({ route }: ScreenProps<'SecretPhrase'>) => (
  <SecuritySheet handleComponent={ClosingHandle}>
    {route.params?.method && <Details method={route.params.method} />}
  </SecuritySheet>
));

function Details({ method }: { method: AuthenticationMethod }) {
  const intl = useIntl();
  // Holds the text for a finished copy; the phrase itself is passed only when the button is
  // pressed.
  const copy = useCopy(messages.copied);
  // The card and the button wait for different things: the card for loaded, the button for a
  // phrase to copy. If loading ends without a phrase, the card is still drawn but the button is
  // left out.
  const { phrase = '', loaded } = usePhraseOf(method);
  // An amount of 0 is falsy and so selects “Last used: today”; without that case the text would
  // read “0 days ago”.
  const amount = getDaysDiff(method);
  return (
    <>
      <TextStyles.CalloutL role="heading" style={styles.title}>
        <FormattedMessage {...(method.original ? messages.originalSecretPhrase : messages.secretPhrase)} />
      </TextStyles.CalloutL>
      {loaded && <RecoveryMethodCard seedPhrase={phrase} />}
      <View style={styles.dates}>
        <TextStyles.Footnote style={styles.date}>
          <FormattedMessage {...messages.createdAt} values={getDateTime(intl, method)} />
        </TextStyles.Footnote>
        <TextStyles.Footnote style={styles.date}>
          <FormattedMessage {...(amount ? messages.lastUsed : messages.lastUsedToday)} values={{ amount }} />
        </TextStyles.Footnote>
      </View>
      {phrase ? (
        <Button
          color={ButtonColor.SEMIWHITE}
          borderRadius={ButtonBorderRadius.ROUNDED_16}
          icon={<Icon type={IconType.COPY} />}
          onPress={() => copy(phrase)}
        >
          <FormattedMessage {...messages.copyAction} />
        </Button>
      ) : null}
    </>
  );
}

/**
 * The negative margin takes rem(8) back from the rem(20) gap that SecuritySheet puts between its
 * children, which moves the dates closer to the card. With flexWrap the second date drops to a new
 * line when both don't fit in one.
 */
const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  dates: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: rem(12),
    marginTop: -rem(8),
  },
  date: { color: Colors.white60 },
});
