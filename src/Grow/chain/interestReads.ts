import { createChainThunk } from 'src/shared/chain/chainThunk';
import { getJarsContractId } from 'src/shared/store/account/accountSelectors';
import { getJarContract } from './jarContract';

/** Reads what the contract owes for the user's jars. */
export const getTotalInterest = createChainThunk('chain/getTotalInterest', (account, _: void, { state }) =>
  getJarContract(account, getJarsContractId(state)!).get_total_interest({ account_id: account.accountId }),
);

/** Reads the step score, which sets the rate of the user's step jars. */
export const getInterestScore = createChainThunk('chain/getInterestScore', (account, _: void, { state }) =>
  getJarContract(account, getJarsContractId(state)!).get_score_interest({ account_id: account.accountId }),
);
