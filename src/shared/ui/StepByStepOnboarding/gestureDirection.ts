import { Directions } from 'react-native-gesture-handler';
import { locales } from 'platform/locales';

const isRTL = locales.isRTL();

/** Flings through pages: "left" leads on and "right" leads back, whichever way the language is read. */
export const gestureDirection = {
  left: isRTL ? Directions.RIGHT : Directions.LEFT,
  right: isRTL ? Directions.LEFT : Directions.RIGHT,
};
