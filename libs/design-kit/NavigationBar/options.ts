export const NavigationBarSize = { NORMAL: 'NORMAL', SMALL: 'SMALL' } as const;
export type NavigationBarSize = (typeof NavigationBarSize)[keyof typeof NavigationBarSize];

export const LeftButtonType = { BACK: 'BACK', CLOSE: 'CLOSE' } as const;
export type LeftButtonType = (typeof LeftButtonType)[keyof typeof LeftButtonType];

export const RightButtonType = { INFO: 'INFO' } as const;
export type RightButtonType = (typeof RightButtonType)[keyof typeof RightButtonType];
