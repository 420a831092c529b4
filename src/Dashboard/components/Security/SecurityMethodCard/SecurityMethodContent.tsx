/*
 * Fills the opened part of a method's card with labelled rows and the buttons below them. Each row
 * goes through Detail, which styles plain text itself and leaves ready-made elements as they are.
 * Email and last use are shown only where they apply; the buttons decide for themselves what they
 * render.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import type { AuthenticationMethod } from '../../../store/security/securityApi';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { getProviderEmail } from '../getFirebaseProviderData';
import { getDaysDiff } from '../methodDates';
import { DeleteButton } from './DeleteButton';
import { SecurityMethodName } from './SecurityMethodName';
import { ViewSecretPhraseButton } from './ViewSecretPhraseButton';

const messages = {
  methodName: {
    id: 'Dashboard.components.Security.SecurityMethodCard.SecurityMethodContent.methodName',
    defaultMessage: 'Recovery method:',
  },
  email: {
    id: 'Dashboard.components.Security.SecurityMethodCard.SecurityMethodContent.email',
    defaultMessage: 'Email:',
  },
  createdAt: {
    id: 'Dashboard.components.Security.SecurityMethodCard.SecurityMethodContent.createdAt',
    defaultMessage: 'Created on:',
  },
  lastUsed: {
    id: 'Dashboard.components.Security.SecurityMethodCard.SecurityMethodContent.lastUsed',
    defaultMessage: 'Last used:',
  },
  lastUsedToday: {
    id: 'Dashboard.components.Security.SecurityMethodCard.SecurityMethodContent.lastUsedToday',
    defaultMessage: 'Today',
  },
  lastUsedDaysAgo: {
    id: 'Dashboard.components.Security.SecurityMethodCard.SecurityMethodContent.lastUsedDaysAgo',
    defaultMessage: '{amount, number} {amount, plural, one {day} other {days}} ago',
  },
};

export function SecurityMethodContent({
  method,
  hasFirebaseAuth,
}: {
  method: AuthenticationMethod;
  /**
   * When false, the provider's email isn't looked up and its row is missing.
   */
  hasFirebaseAuth: boolean;
}) {
  // formatDate expects milliseconds, while created_at is in seconds, hence the factor below: 60
  // becomes 60000, one minute after the epoch.
  const { formatDate, formatMessage } = useIntl();
  // An empty result leaves the row out, so no label stands without a value.
  const email = hasFirebaseAuth ? getProviderEmail(method) : '';
  // Computed for each method but shown for seed phrases only. 0 selects “Today”, 1 gives “1 day
  // ago” and 5 gives “5 days ago”.
  const amount = getDaysDiff(method);
  return (
    <View style={styles.content}>
      <Detail label={messages.methodName}>
        <SecurityMethodName method={method} />
      </Detail>
      {email ? <Detail label={messages.email}>{email}</Detail> : null}
      <Detail label={messages.createdAt}>
        {formatDate(method.created_at * 1000, { dateStyle: 'medium', timeStyle: 'short' })}
      </Detail>
      {method.type === 'seed_phrase' && (
        <Detail label={messages.lastUsed}>
          {formatMessage(amount ? messages.lastUsedDaysAgo : messages.lastUsedToday, { amount })}
        </Detail>
      )}
      <View style={styles.buttons}>
        <DeleteButton method={method} />
        <ViewSecretPhraseButton method={method} />
      </View>
    </View>
  );
}

/**
 * React Native allows bare strings only inside a Text, so a string is wrapped here. That is why
 * the last use is built with formatMessage, which returns a string: a FormattedMessage element
 * would skip the wrapping and lose the value's style.
 */
const Detail = ({ label, children }: { label: MessageDescriptor; children: ReactNode }) => (
  <View style={styles.detail}>
    <TextStyles.Footnote style={styles.label}>
      <FormattedMessage {...label} />
    </TextStyles.Footnote>
    {typeof children === 'string' ? (
      <TextStyles.CalloutM style={styles.value}>{children}</TextStyles.CalloutM>
    ) : (
      children
    )}
  </View>
);

/**
 * The value may shrink, so a long email wraps within the row instead of pushing past its edge.
 */
const styles = StyleSheet.create({
  content: { gap: rem(12), padding: rem(16) },
  detail: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rem(12) },
  label: { color: Colors.white60 },
  value: { flexShrink: 1 },
  buttons: { gap: rem(8), marginTop: rem(4) },
});
