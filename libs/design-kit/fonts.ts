import { fontStyle as face } from 'platform/fonts';

// Each face is a family of its own: phones pick a face by its name, not by weight and style.
export const RegularFont = face('Inter-Regular');
export const MediumFont = face('Inter-Medium');
export const BoldFont = face('Inter-Bold');
export const ExtraBoldFont = face('Inter-ExtraBold');
export const BlackFont = face('Inter-Black');
export const ItalicFont = face('Inter-Italic');
export const MonoThinFont = face('RobotoMono-Thin');
export const MonoRegularFont = face('RobotoMono-Regular');
export const MonoMediumFont = face('RobotoMono-Medium');
export const MonoBoldFont = face('RobotoMono-Bold');
