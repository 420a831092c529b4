/*
 * Confirms the removal of one security method. The method arrives in the route's params, and its
 * type decides which fee widget is mounted under the warning card. Either widget carries out the
 * removal itself; this sheet just supplies the way out, by the cancel button or when no quote can
 * be loaded.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { isMagicKey } from '../../../store/security/securityApi';
import { TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { FaintButton } from '../FaintButton';
import { SecuritySheet } from '../SecuritySheet';
import { RemoveMagicKeyFeeableAction } from './RemoveMagicKeyFeeableAction';
import { RemoveSeedPhraseFeeableAction } from './RemoveSeedPhraseFeeableAction';
import { WarningCard } from './WarningCard';

const messages = {
  title: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.RemoveAuthMethodBottomSheetContent.title',
    defaultMessage: 'Magic Key',
  },
  cancel: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.RemoveAuthMethodBottomSheetContent.cancel',
    defaultMessage: 'Cancel',
  },
  quoteLoadFailed: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.RemoveAuthMethodBottomSheetContent.quoteLoadFailed',
    defaultMessage: 'Something went wrong',
  },
};

export function RemoveAuthMethodBottomSheetContent({ route }: ScreenProps<'RemoveAuthMethod'>) {
  // May be undefined. The sheet then shows its title and the cancel button, with no warning and
  // nothing to swipe.
  const method = route.params?.method;
  const intl = useIntl();
  const toast = useToast();
  const { goBack } = useAppNavigation();

  // Without a quote there is no fee to agree to, so the sheet closes, and the toast tells the user
  // why.
  const handleOnQuoteLoadFailed = () => {
    toast.show(ToastFabric.error(intl.formatMessage(messages.quoteLoadFailed)));
    goBack();
  };
  // Both widgets take the same props, so they are gathered once and spread into whichever is
  // mounted.
  const area = { method, onQuoteLoadFailed: handleOnQuoteLoadFailed };

  return (
    <SecuritySheet>
      <TextStyles.CalloutL role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
      {method && <WarningCard method={method} />}
      {method && isMagicKey(method) && <RemoveMagicKeyFeeableAction {...area} />}
      {method?.type === 'seed_phrase' && <RemoveSeedPhraseFeeableAction {...area} />}
      <FaintButton onPress={goBack}>
        <FormattedMessage {...messages.cancel} />
      </FaintButton>
    </SecuritySheet>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
});
