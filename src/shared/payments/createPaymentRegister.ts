import { BusyError } from 'src/shared/relayer/RunError';
import type { WalletStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import type { PaymentPurpose } from './paymentNotesSlice';

/** Knows what is being paid in this moment, by its payer. */
export function createPaymentRegister() {
  const running = new Set<string>();
  const getKey = ({ getState }: WalletStore, purpose: PaymentPurpose) =>
    `${getAccountId(getState())} ${purpose}`;

  return {
    isPaying: (store: WalletStore, purpose: PaymentPurpose): boolean => running.has(getKey(store, purpose)),

    /** Pays, unless the same is being paid already: its screen may have been left and opened again. */
    async whilePaying<Result>(
      store: WalletStore,
      purpose: PaymentPurpose,
      pay: () => Promise<Result>,
    ): Promise<Result> {
      const key = getKey(store, purpose);
      if (running.has(key)) throw new BusyError();
      running.add(key);
      try {
        return await pay();
      } finally {
        running.delete(key);
      }
    },
  };
}
