export const ClickPosition = { Right: 'right', Left: 'left' } as const;
export type ClickPosition = (typeof ClickPosition)[keyof typeof ClickPosition];

export enum ProgressState {
  /** Its story is yet to come. */
  Default,
  InProgress,
  Completed,
  Paused,
}
