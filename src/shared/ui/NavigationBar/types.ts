/** The numbers are part of the buttons' test ids. */
export enum LeftButtonType {
  BACK = 0,
  CLOSE = 1,
  DOWN = 2,
}

export enum RightButtonType {
  CLOSE = 0,
  DOWN = 1,
}

export enum NavigationBarSize {
  NORMAL = 0,
  SMALL = 1,
}
