/**
 * Everything that is built on the chain's client library, in one piece: the browser downloads it when the chain is
 * first needed. Load it with `import()` only.
 */
// The library signs with the same curve: its first signature, too, waits only for the small table.
import './keys';

export { PublicKey, actions } from 'near-api-js';
export { deserializeNearAction, serializeNearAction, signDelegateActions } from '../relayer/delegateActions';
export { ChainAccount } from './ChainAccount';
export { signKeyAddition } from './mpc/signKeyAddition';
export { addKeyAction, sign } from './mpc/sign';
