export const ButtonType = { PRIMARY: 'primary', SECONDARY: 'secondary' } as const;
export type ButtonType = (typeof ButtonType)[keyof typeof ButtonType];

export const ButtonSize = { BIG: 'big', SMALL: 'small' } as const;
export type ButtonSize = (typeof ButtonSize)[keyof typeof ButtonSize];

export const ButtonColor = { DARK_BLUE: 'dark-blue', WHITE: 'white' } as const;
export type ButtonColor = (typeof ButtonColor)[keyof typeof ButtonColor];

/** The kit's own button has one loading animation; its users choose between two. */
export const ButtonLoadingType = { CIRCLE: 'circle', PULSE: 'pulse' } as const;
export type ButtonLoadingType = (typeof ButtonLoadingType)[keyof typeof ButtonLoadingType];
