/** Where the search for a recipient stands. */
export enum SearchState {
  EMPTY = 'empty',
  DEFAULT = 'default',
  LOADING = 'loading',
  USER_FOUND = 'user_found',
  USER_NOT_FOUND = 'user_not_found',
  ADDRESS_FOUND = 'address_found',
  ADDRESS_NOT_FOUND = 'address_not_found',
  /** Not found, and the user wants to send there all the same. */
  ADDRESS_CONFIRMED = 'address_confirmed',
}

export const isFound = (state: SearchState) =>
  state === SearchState.USER_FOUND || state === SearchState.ADDRESS_FOUND;

export const isConfirmable = (state: SearchState) =>
  state === SearchState.ADDRESS_NOT_FOUND || state === SearchState.ADDRESS_CONFIRMED;
