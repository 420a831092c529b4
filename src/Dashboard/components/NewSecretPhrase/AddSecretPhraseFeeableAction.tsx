/*
 * Runs the paid key change that adds a seed phrase, and turns its progress into analytics events,
 * an error toast and the caller's callbacks. Each ending is tracked first, then the caller is
 * told.
 */
import { useIntl } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { KeyChangeAction } from '../Security/KeyChangeAction';

const messages = {
  cta: {
    id: 'Dashboard.components.NewSecretPhrase.AddSecretPhraseFeeableAction.cta',
    defaultMessage: 'Swipe to confirm',
  },
  fail: {
    id: 'Dashboard.components.NewSecretPhrase.AddSecretPhraseFeeableAction.fail',
    defaultMessage: 'Secret phrase couldn’t be added. Try again',
  },
};

interface Props {
  publicKey: string;
  onSuccess: () => void;
  onFailed: () => void;
}

const track = (event: string) => analytics.trackEvent(event, { action: 'add' });

export function AddSecretPhraseFeeableAction({ publicKey, onSuccess, onFailed }: Props) {
  const intl = useIntl();
  const toast = useToast();
  const showFailure = () => toast.show(ToastFabric.error(intl.formatMessage(messages.fail)));

  return (
    <KeyChangeAction
      entity={{ type: 'add_seed_phrase', public_key: publicKey }}
      label={messages.cta}
      onStarted={() => track(securityEvent.SECRETPHRASE_METATX_SWIPED)}
      onEnded={(outcome) => {
        // Analytics knows two results: an outcome other than 'done' is recorded as failed.
        track(
          outcome === 'done'
            ? securityEvent.SECRETPHRASE_METATX_SUCCESS
            : securityEvent.SECRETPHRASE_METATX_FAILED,
        );
        if (outcome === 'done') return onSuccess();
        // An outcome that is neither 'done' nor 'failed' gets no toast, yet still reaches
        // `onFailed`.
        if (outcome === 'failed') showFailure();
        onFailed();
      }}
      onQuoteFailed={() => {
        // Without a quote the attempt ends as a failure too, with the same toast.
        track(securityEvent.SECRETPHRASE_QUOTE_FAILED);
        showFailure();
        onFailed();
      }}
    />
  );
}
