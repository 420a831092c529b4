import { OS } from '../os';
import type { FaceStyle, InstallFonts } from './types';

/** Phones carry the faces inside the installed app: see app.config.ts. */
export const installFonts: InstallFonts = async () => undefined;

/**
 * An iPhone takes the named face's family, and of that an upright face unless told. A nested text would take over what the text
 * around it is told. Android would look for another font.
 */
export const faceStyle: FaceStyle = (face) => ({
  fontFamily: face,
  ...(OS === 'ios' && { fontStyle: face.endsWith('Italic') ? 'italic' : 'normal' }),
});
