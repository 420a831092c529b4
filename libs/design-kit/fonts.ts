import { faceStyle } from 'platform/fonts';

// Each face is a family of its own: phones pick a face by its name, not by weight and style.
export const RegularFont = faceStyle('Inter-Regular');
export const MediumFont = faceStyle('Inter-Medium');
export const BoldFont = faceStyle('Inter-Bold');
export const ExtraBoldFont = faceStyle('Inter-ExtraBold');
export const BlackFont = faceStyle('Inter-Black');
export const ItalicFont = faceStyle('Inter-Italic');
export const MonoThinFont = faceStyle('RobotoMono-Thin');
export const MonoRegularFont = faceStyle('RobotoMono-Regular');
export const MonoMediumFont = faceStyle('RobotoMono-Medium');
export const MonoBoldFont = faceStyle('RobotoMono-Bold');
/** The Hero game's own. */
export const HeroFont = faceStyle('Tomorrow-BoldItalic');
