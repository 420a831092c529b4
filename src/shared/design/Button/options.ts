/**
 * Holds the choices that a button offers, each as an object of strings and a union type of the
 * same name. Code uses the object for values, while the type is derived from it, so a new key
 * widens the type by itself. The mapping in `look` does not grow along: a new value gets its
 * fallbacks until it is handled there.
 */
export const ButtonType = { PRIMARY: 'primary', SECONDARY: 'secondary', TERTIARY: 'tertiary' } as const;
export type ButtonType = (typeof ButtonType)[keyof typeof ButtonType];

export const ButtonSize = { BIG: 'big', SMALL: 'small' } as const;
export type ButtonSize = (typeof ButtonSize)[keyof typeof ButtonSize];

/**
 * Without `as const` the values would widen to `string`, and the type below would accept any text.
 */
export const ButtonColor = {
  COLOURED: 'coloured',
  WHITE: 'white',
  SEMIWHITE: 'semiwhite',
  DARK: 'dark',
} as const;
export type ButtonColor = (typeof ButtonColor)[keyof typeof ButtonColor];

export const ButtonBorderRadius = {
  ROUNDED: 'rounded',
  ROUNDED_8: 'rounded_8',
  ROUNDED_12: 'rounded_12',
  ROUNDED_16: 'rounded_16',
  SQUARE: 'square',
} as const;
export type ButtonBorderRadius = (typeof ButtonBorderRadius)[keyof typeof ButtonBorderRadius];

export const ButtonHPaddingSize = { BIG: 'big', MEDIUM: 'medium', SMALL: 'small' } as const;
export type ButtonHPaddingSize = (typeof ButtonHPaddingSize)[keyof typeof ButtonHPaddingSize];

/** Both kinds show the same indicator. */
export const ButtonLoadingType = { CIRCLE: 'circle', PULSE: 'pulse' } as const;
export type ButtonLoadingType = (typeof ButtonLoadingType)[keyof typeof ButtonLoadingType];
