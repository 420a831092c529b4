import type { FaceStyle, InstallFonts } from './types';

/** Phones carry the faces inside the installed app: see app.config.ts. */
export const installFonts: InstallFonts = async () => undefined;

export const faceStyle: FaceStyle = (face) => ({ fontFamily: face });
