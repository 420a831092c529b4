import type { MetaTransactionEntityType } from 'src/shared/relayer/entityTypes';

/** Actions by which the phone itself changes something on the chain. */
export type ChainPayment =
  | 'chain/booster/redeem'
  | 'chain/claimRozivLockups'
  | 'chain/createJar'
  | 'chain/deactivateNetworks'
  | 'chain/orderly/announceAccessKey'
  | 'chain/orderly/announceTradingKey'
  | 'chain/orderly/coverStorage'
  | 'chain/orderly/depositAccount'
  | 'chain/orderly/revokeAccessKey'
  | 'chain/orderly/topUp'
  | 'chain/removeKey'
  | 'chain/replaceKey'
  | 'chain/restakeJar'
  | 'chain/sendNear'
  | 'chain/sendToken'
  | 'chain/signAndSendTransactions'
  | 'chain/storageDeposit'
  | 'chain/withdrawJar';

/** All that the end of the app can cut off: the `payments` of some feature's `startUp.ts` tell of it at the next start. */
export type PaymentKind =
  | MetaTransactionEntityType
  | ChainPayment
  /** A Google or Apple key that is being added. */
  | 'social_recovery'
  /** Battle coins that are being turned into Roziv. */
  | 'battle_wallet/withdrawal';
