/** Makes the faces that libs/design-kit/fonts.ts names available. The first text may be drawn once it is done. */
export type InstallFonts = () => Promise<void>;
/** What a text's style has to be, so that the face is drawn. */
export type FaceStyle = (face: string) => {
  fontFamily: string;
  fontWeight?: '400' | '700';
  fontStyle?: 'normal' | 'italic';
};
