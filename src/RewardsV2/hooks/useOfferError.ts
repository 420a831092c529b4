import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { handleError } from 'src/shared/errors/handleError';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useToast } from 'src/shared/toasts';
import { LinkChunk } from 'src/shared/ui/LinkChunk';
import { getErrorCode } from 'src/utils/nearErrorHelpers';

const messages = {
  error: { id: 'RewardsV2.hooks.useOfferError.error', defaultMessage: 'Something went wrong' },
};

const OffersFlow = { OFFER_BUYING: 'offer_buying' } as const;
const DEBOUNCE_TIME = 300;

/** The one response to a failed purchase. With `replace`, the error screen takes the place of this one. */
export function useHandleOfferError(replace = false) {
  const intl = useIntl();
  const toast = useToast();
  const navigation = useAppNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const handleOfferError = (error: unknown) => {
    triggerHaptic('notificationError');
    handleError(
      intl,
      toast,
      intl.formatMessage(messages.error),
      OffersFlow.OFFER_BUYING,
      LinkChunk,
      error,
      () => {},
    );
    navigation[replace ? 'replace' : 'navigate']('OfferError', { errorCode: getErrorCode(error) });
  };

  /** Of failures that follow each other closely only the last is shown, also when the screen has gone by then. */
  const debouncedHandleOfferError = (error: unknown) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => handleOfferError(error), DEBOUNCE_TIME);
  };

  return { handleOfferError, debouncedHandleOfferError };
}
