import type { Action } from 'near-api-js';
import { ACTION_GAS, METHOD_GAS } from './contract';
import { sum } from './sum';

/** In yoctoNEAR. */
export const GAS_PRICE = 100_000_000n;

/** Yocto NEAR that the actions move, those that a delegate action carries included. */
export const depositOf = (actions: Action[]): bigint =>
  sum(
    actions.map(
      ({ transfer, functionCall, signedDelegate }) =>
        transfer?.deposit ?? functionCall?.deposit ?? depositOf(signedDelegate?.delegateAction.actions ?? []),
    ),
  );

/** Gas for turning a transaction into its first receipt. */
export const CONVERSION_GAS = ACTION_GAS;

/** Gas that the signer pays in advance for the actions. */
export const prepaidGas = (actions: Action[]): bigint =>
  sum(
    actions.map(
      ({ functionCall, signedDelegate }) =>
        ACTION_GAS + (functionCall?.gas ?? prepaidGas(signedDelegate?.delegateAction.actions ?? [])),
    ),
  );

/** Gas that a receipt uses up by itself, without the calls that its contract makes. */
export const burntGas = (actions: Action[]): bigint =>
  sum(
    actions.map(({ functionCall }) => {
      const attached = functionCall?.gas ?? 0n;
      return ACTION_GAS + (attached < METHOD_GAS ? attached : METHOD_GAS);
    }),
  );
