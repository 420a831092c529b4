/*
 * Dark navigation colours with see-through backgrounds, cards and borders, so that what lies
 * behind them shows.
 */
import { DarkTheme, type Theme } from '@react-navigation/native';
import { Colors } from 'src/shared/design';

export const NavigationTheme: Theme = {
  ...DarkTheme,
  colors: {
    ...DarkTheme.colors,
    primary: Colors.pink,
    background: 'transparent',
    card: 'transparent',
    text: Colors.white,
    border: 'transparent',
  },
};
