import { adCallbacks, promotionsControl } from './discounts';
import { quoteEndpoints } from './quotes';
import { sequenceEndpoints } from './sequences';
import { settingsControl } from './settings';

/** The part of the wallet server that runs users' signed actions and pays for them. */
export const relayer = [quoteEndpoints, sequenceEndpoints, adCallbacks].flat();

export const relayerControl = [settingsControl, promotionsControl].flat();
