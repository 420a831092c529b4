/** How far a rewarded video has come. */
export enum AdState {
  READY,
  LOADING,
  SHOWING,
  ERROR,
  CLOSED,
}
