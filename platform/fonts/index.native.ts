import type { FontStyle, InstallFonts } from './types';

/** Phones carry the faces inside the installed app: see app.config.ts. */
export const installFonts: InstallFonts = async () => undefined;

export const fontStyle: FontStyle = (face) => ({ fontFamily: face });
