import type { ViewProps } from 'react-native';

/** For a row that shows by an arrow alone whether a figure has risen or fallen: screen readers hear a sign instead. */
export const spokenChange = (isRising: boolean, figure: string): ViewProps => ({
  accessible: true,
  role: 'img',
  'aria-label': `${isRising ? '+' : '−'}${figure}`,
});
