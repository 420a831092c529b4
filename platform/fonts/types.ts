/** Makes the faces that libs/design-kit/fonts.ts names available. The first text may be drawn once it is done. */
export type InstallFonts = () => Promise<void>;
/** What a text's font family has to be, so that the face is drawn. */
export type FontFamily = (face: string) => string;
