import type { Action } from 'near-api-js';
import { readAction, type RequestedAction } from './instructions';

/** The chain's library, which is handed in as it is loaded when it is first needed. */
type Client = Pick<typeof import('src/shared/chain/client'), 'actions' | 'PublicKey'>;

const TERA_GAS = 10n ** 12n;
/** The most that one transaction may take. */
const MOST_GAS = 300n * TERA_GAS;
/** The relayer wraps each transaction in one of its own, which takes gas too. */
export const MOST_RELAYED_GAS = 280n * TERA_GAS;

/** What the chain gets for an action that a web app has asked for. Fails on one that is not known. */
export function createAction(
  { actions, PublicKey }: Client,
  requested: RequestedAction,
  mostGas = MOST_GAS,
): Action {
  const action = readAction(requested);
  switch (action.type) {
    case 'CreateAccount':
      return actions.createAccount();
    case 'DeployContract':
      return actions.deployContract(action.code);
    case 'FunctionCall': {
      const { methodName, args, gas, deposit } = action;
      return actions.functionCall(methodName, args, gas < mostGas ? gas : mostGas, deposit);
    }
    case 'Transfer':
      return actions.transfer(action.deposit);
    case 'Stake':
      return actions.stake(action.stake, PublicKey.fromString(action.publicKey));
    case 'AddKey': {
      const { permission } = action;
      const publicKey = PublicKey.fromString(action.publicKey);
      if (permission === 'FullAccess') return actions.addFullAccessKey(publicKey);
      const { receiverId, methodNames, allowance } = permission;
      return actions.addFunctionCallAccessKey(publicKey, receiverId, [...methodNames], allowance);
    }
    case 'DeleteKey':
      return actions.deleteKey(PublicKey.fromString(action.publicKey));
    case 'DeleteAccount':
      return actions.deleteAccount(action.beneficiaryId);
  }
}
