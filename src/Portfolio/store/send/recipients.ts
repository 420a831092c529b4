import { appApi, type Recipient } from 'src/shared/api/appApi';
import { FRESH } from 'src/shared/api/fresh';
import { isRefusal } from 'src/shared/api/isRefusal';
import { isValidAddress, isWalletAddress, shortenAddress } from 'src/shared/chain/addresses';
import { withDeadline } from 'src/shared/relayer/withDeadline';
import type { AppDispatch } from 'src/shared/store/hooks';
import { SearchState } from '../../types/SearchState';

export interface SearchResult {
  state: SearchState;
  account?: Recipient;
  /** Nobody has answered: a later look may find them. */
  isUnread?: boolean;
}

/** What is looked up for the text of the field. Names stay as they were typed. */
export function toSearchText(input: string): string {
  const text = input.trim();
  return isWalletAddress(text) ? text.toLowerCase() : text;
}

/** Never fails: whoever can't be looked up is not found. */
export const findRecipient =
  (text: string) =>
  async (dispatch: AppDispatch): Promise<SearchResult> => {
    const { getAccountByUsername } = appApi.endpoints;
    let isUnread = false;
    const record = await withDeadline(dispatch(getAccountByUsername.initiate({ username: text }, FRESH)))
      .unwrap()
      .catch((error: unknown) => {
        isUnread = !isRefusal(error);
        return undefined;
      });

    if (!isWalletAddress(text)) {
      return record?.account_id
        ? { state: SearchState.USER_FOUND, account: record }
        : { state: SearchState.USER_NOT_FOUND, isUnread };
    }
    // Money goes to the address that was typed, never to somebody who has it for a name.
    if (record?.account_id !== text) {
      return { state: SearchState.ADDRESS_NOT_FOUND, account: { account_id: text }, isUnread };
    }
    const exists = isValidAddress.fulfilled.match(await withDeadline(dispatch(isValidAddress(text))));
    return { state: exists ? SearchState.ADDRESS_FOUND : SearchState.ADDRESS_NOT_FOUND, account: record };
  };

/** A name for places that have no room for a whole address. */
export const getShortName = ({ username, account_id }: Recipient): string =>
  username || shortenAddress(account_id);
