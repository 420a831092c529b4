/*
 * Keeps a draft purchase in step with the address and the price on the sheet. A change of either
 * runs the effect, which asks the server for a new draft, and until the answer comes there is no
 * `purchaseId`. Opening the address for editing leaves the draft alone; it is the confirmed
 * address that counts.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { OfferId } from 'src/Rewards/store/types';
import { analytics } from 'src/shared/analytics/analytics';
import { withDeadline } from 'src/shared/relayer/withDeadline';
import { useAppDispatch } from 'src/shared/store/hooks';
import type { Units } from 'src/utils/decimal';
import { drawerEvent } from '../events';
import { redeemableRewardsApi } from '../store/redeemableRewardsApi';

export enum State {
  BUY = 0,
  EDIT_EMAIL = 1,
}

interface Options {
  offerId: OfferId;
  productId: OfferId;
  /**
   * Not sent with the draft, but a change of it calls for a new one.
   */
  price: Units;
  email?: string;
  onError: (error: unknown) => void;
}

/** The address and the draft of a checkout. A draft carries the address and the price of its moment, so each of them gets its own. */
export function useRedeemableRewardCheckout({ offerId, productId, price, email, onError }: Options) {
  const dispatch = useAppDispatch();
  const [currentEmail, setCurrentEmail] = useState(email ?? '');
  // Without an address nothing can be drafted, so the checkout begins with the editing.
  const [state, setState] = useState(email ? State.BUY : State.EDIT_EMAIL);
  /** Without an id the draft has failed. */
  const [draft, setDraft] = useState<{ email: string; price: Units; id?: OfferId }>();
  // Calls the latest `onError` without being a dependency, or each new function from the parent
  // would order another draft.
  const fail = useEffectEvent(onError);

  useEffect(() => {
    if (!currentEmail) return;
    // Belongs to one request. If the address changes while its draft is being made, the late id or
    // failure is ignored.
    let isWanted = true;
    const request = redeemableRewardsApi.endpoints.makePurchase.initiate({
      offerId,
      productId,
      email: currentEmail,
    });
    withDeadline(dispatch(request))
      .unwrap()
      .then(({ purchase }) => isWanted && setDraft({ email: currentEmail, price, id: purchase.id }))
      .catch((error: unknown) => {
        if (!isWanted) return;
        // Stored without an id, the failed draft still matches the address and the price, so the
        // waiting ends while `purchaseId` stays undefined.
        setDraft({ email: currentEmail, price });
        fail(error);
      });
    return () => {
      isWanted = false;
    };
  }, [currentEmail, dispatch, offerId, price, productId]);

  // Compared while rendering: when the price goes from 5 to 6, the old id is withheld in that same
  // render, before the effect has asked for a new draft.
  const isDraftCurrent = draft?.email === currentEmail && draft.price === price;
  const creatingDraftPurchase = currentEmail !== '' && !isDraftCurrent;

  return {
    currentEmail,
    state,
    creatingDraftPurchase,
    purchaseId: isDraftCurrent ? draft.id : undefined,
    editEmail() {
      if (creatingDraftPurchase) return;
      analytics.trackEvent(drawerEvent.EMAIL_EDIT_CLICKED);
      setState(State.EDIT_EMAIL);
    },
    cancelEditEmail() {
      analytics.trackEvent(drawerEvent.EMAIL_CANCEL_CLICKED);
      // With no address to go back to, the editing stays open.
      if (currentEmail) setState(State.BUY);
    },
    confirmNewEmail(text: string) {
      analytics.trackEvent(drawerEvent.EMAIL_CONFIRM_CLICKED);
      // An unchanged address doesn't run the effect, so the present draft is kept.
      setCurrentEmail(text);
      setState(State.BUY);
    },
  };
}
