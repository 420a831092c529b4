/**
 * Stages of the sheet; LOADING is 0 and thus falsy, so compare explicitly.
 */
export enum DaoVotingBottomSheetState {
  LOADING,
  ERROR,
  SUCCESS,
}
