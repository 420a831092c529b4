import { useRef } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { useHandleError } from 'src/shared/errors/useHandleError';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { getErrorCode } from 'src/utils/nearErrorHelpers';

const messages = {
  error: { id: 'RewardsV2.hooks.useOfferError.error', defaultMessage: 'Something went wrong' },
};

const OffersFlow = { OFFER_BUYING: 'offer_buying' } as const;
const DEBOUNCE_TIME = 300;

/** The one response to a failed purchase. With `replace`, the error screen takes the place of this one. */
export function useHandleOfferError(replace = false) {
  const handleError = useHandleError(OffersFlow.OFFER_BUYING, messages.error);
  const navigation = useAppNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const handleOfferError = (error: unknown) => {
    triggerHaptic('notificationError');
    handleError(error);
    navigation[replace ? 'replace' : 'navigate']('OfferError', { errorCode: getErrorCode(error) });
  };

  /** Shows only the last of failures that follow each other closely, also when the screen has gone by then. */
  const debouncedHandleOfferError = (error: unknown) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => handleOfferError(error), DEBOUNCE_TIME);
  };

  return { handleOfferError, debouncedHandleOfferError };
}
