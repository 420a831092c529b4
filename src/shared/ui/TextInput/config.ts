/*
 * Sets the input's colours for every pair of ground colour and state. `looks` builds one row of
 * states for a ground, and `Configs` holds the two rows, read as `Configs[color][state]`.
 */
import { Colors } from 'src/shared/design';

export const TextInputState = {
  EMPTY: 'empty',
  DEFAULT: 'default',
  LOADING: 'loading',
  ERROR: 'error',
  SUCCESS: 'success',
} as const;
export type TextInputState = (typeof TextInputState)[keyof typeof TextInputState];

export const TextInputColor = { SEMIWHITE: 'semiwhite', DARK: 'dark' } as const;
export type TextInputColor = (typeof TextInputColor)[keyof typeof TextInputColor];

interface Look {
  backgroundColor: string;
  borderColor: string;
  descriptionColor: string;
}

const { white5, white10, white60, darkPurple30, red, tealGreen, green } = Colors;

/**
 * The border given here serves only the calm states. DARK with ERROR, for example, keeps the
 * darkPurple30 ground but has a red border and a red description instead of white60.
 */
const looks = (backgroundColor: string, borderColor: string): Record<TextInputState, Look> => {
  const calm = { backgroundColor, borderColor, descriptionColor: white60 };
  return {
    [TextInputState.EMPTY]: calm,
    [TextInputState.DEFAULT]: calm,
    [TextInputState.LOADING]: calm,
    [TextInputState.ERROR]: { backgroundColor, borderColor: red, descriptionColor: red },
    [TextInputState.SUCCESS]: { backgroundColor, borderColor: tealGreen, descriptionColor: green },
  };
};

export const Configs: Record<TextInputColor, Record<TextInputState, Look>> = {
  [TextInputColor.SEMIWHITE]: looks(white5, white10),
  [TextInputColor.DARK]: looks(darkPurple30, white60),
};
