import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { getIsWalletRegistered } from 'src/shared/chain/getIsWalletRegistered';
import { storageDeposit } from 'src/shared/chain/storageDeposit';
import { ErrorReporter } from 'src/shared/errorReporter';
import { getAccoundId } from 'src/shared/store/account/accountSelectors';
import type { WalletStore } from 'src/shared/store/hooks';
import { getTokenAmount, NEAR_DECIMALS } from 'src/utils/amounts';
import { toWireAmount } from 'src/utils/decimal';
import { isInRoziv } from './lessonStatus';
import type { Lesson } from './records';

/** The most NEAR to be paid: nobody confirms this one payment, and a stranger sets its price. */
const HIGHEST_PRICE = toWireAmount(getTokenAmount('0.1', NEAR_DECIMALS));

/** Registers the user with a partner's token, so that the lesson's reward can arrive. The lesson doesn't wait for it. */
export const prepareForReward =
  ({ token_reward_info: info }: Lesson) =>
  (dispatch: WalletStore['dispatch'], getState: WalletStore['getState']): void => {
    const accountId = getAccoundId(getState());
    const contractId = info?.token_address;
    if (!accountId || !contractId || isInRoziv(info)) return;

    const register = async () => {
      const isRegistered = await dispatch(
        getIsWalletRegistered({ receiverId: accountId, contractId }),
      ).unwrap();
      if (isRegistered) return;
      await dispatch(storageDeposit({ accountId, contractId, limit: HIGHEST_PRICE })).unwrap();
    };
    BackgroundTasks.execute(() => register().catch((error) => ErrorReporter.reportException(error))).catch(
      (error) => ErrorReporter.reportException(error),
    );
  };
