/*
 * Reads the account slice out of the root state. The selectors for single fields of the record go
 * through `getAccount`, which is undefined until a sign-in or a fetch has filled it; optional
 * chaining then gives undefined instead of throwing.
 */
import type { RootState } from 'src/App/store/rootReducer';
import { featureFlag } from '../config/featureFlag';

const claimMintedContract = featureFlag<string>('feature_claim_minted_contract');

export const getAccount = (state: RootState) => state.account.account;
/** The account id of the record; the session's own is `getAccountId`. */
export const getAccoundId = (state: RootState) => getAccount(state)?.account_id;
export const getRavovozodUser = (state: RootState) => getAccount(state)?.ravovozod_user;
export const getRavovozodUserId = (state: RootState) => getRavovozodUser(state)?.id;
/**
 * True also for the user that `setRavovozodConnected` puts in place, whose id is an empty text; so
 * a connected user doesn't imply a usable `getRavovozodUserId`.
 */
export const getIsRavovozodConnected = (state: RootState) => Boolean(getRavovozodUser(state));
export const getShowRavovozodConnected = (state: RootState) => state.account.showRavovozodConnected;
export const getExternalVazId = (state: RootState) => state.account.externalVazId;
export const getFeesAccountAddress = (state: RootState) => getAccount(state)?.fees_account_address;
export const getIsTradePortfolioViewed = (state: RootState) => getAccount(state)?.trade_intro_viewed;
export const getNftGameAccountAddress = (state: RootState) => getAccount(state)?.roziv_hero_account_address;
export const getJarsContractId = (state: RootState) =>
  getAccount(state)?.system_accounts?.jars_contract_address;
/**
 * The remote flag wins over the record's own contract. Only null and undefined fall through `??`.
 */
export const getClaimContractId = (state: RootState) =>
  claimMintedContract.select(state) ?? getAccount(state)?.system_accounts?.claim_contract_address;
export const getNewItems = (state: RootState) => state.account.newItems;
