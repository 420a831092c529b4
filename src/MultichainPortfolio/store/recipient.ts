import { isValidAddress } from 'src/shared/chain/addresses';
import type { AppDispatch } from 'src/shared/store/hooks';
import type { ChainInterface } from './networksOfToken';

const isValidEthereumAddress = (text: string) => /^0x[a-fA-F0-9]{40}$/.test(text);
/** An account that is named after its key: it exists as soon as somebody sends something there. */
const isValidNearRawAddress = (text: string) => /^[a-f\d]{64}$/.test(text);

/** Only such a text is looked up: the clipboard may hold a secret phrase or a key, which no server may see. */
const isAccountName = (text: string) => text.length <= 64 && /^[a-z\d]+([-_.][a-z\d]+)*$/.test(text);

/** Accounts that the chain was found to have. */
const knownNames = new Set<string>();

/** Which kind of network an address belongs to, as far as that can be told without asking. */
export function getKindOfAddress(text: string): ChainInterface | undefined {
  if (isValidEthereumAddress(text)) return 'evm';
  return isValidNearRawAddress(text) || knownNames.has(text) ? 'near' : undefined;
}

/** Never fails: a name that can't be looked up is none. */
export const findKindOfAddress =
  (text: string) =>
  async (dispatch: AppDispatch): Promise<ChainInterface | undefined> => {
    const kind = getKindOfAddress(text);
    if (kind || !isAccountName(text)) return kind;
    const exists = isValidAddress.fulfilled.match(await dispatch(isValidAddress(text)));
    if (!exists) return undefined;
    knownNames.add(text);
    return 'near';
  };
