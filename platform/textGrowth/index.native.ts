/*
 * Reads the font scale that the user has set on the phone.
 */
import { PixelRatio } from 'react-native';

export const getTextGrowth = () => PixelRatio.getFontScale();
