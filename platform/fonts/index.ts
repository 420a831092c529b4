import { signFont } from './signFont';
import type { FaceStyle, InstallFonts } from './types';

const textFaces = [
  'Inter-Regular',
  'Inter-Medium',
  'Inter-Bold',
  'Inter-ExtraBold',
  'Inter-Black',
  'Inter-Italic',
  'RobotoMono-Thin',
  'RobotoMono-Regular',
  'RobotoMono-Medium',
  'RobotoMono-Bold',
  'Tomorrow-BoldItalic',
];

const styleId = 'app-fonts';

/** A face is drawn as it is, whatever weight is asked for. */
const anyWeight = 'font-weight:100 900';

/** The browser fetches a face when the first text uses it. */
const textFaceRule = (face: string) =>
  `@font-face{font-family:${face};src:url(/fonts/${face}.woff2) format("woff2");${anyWeight};font-display:swap}`;

// The signs stand in code points that no other font draws: they come with the code and wait for nothing.
const signFaceRule = `@font-face{font-family:roziv_font;src:url(data:font/otf;base64,${signFont});${anyWeight};font-display:block}`;

export const installFonts: InstallFonts = async () => {
  if (document.getElementById(styleId)) return;
  const style = document.createElement('style');
  style.id = styleId;
  style.textContent = [...textFaces.map(textFaceRule), signFaceRule].join('\n');
  document.head.append(style);
  // Even so a browser reads them only once a text needs them, and would show an amount without its sign until then.
  void document.fonts?.load('1em roziv_font');
};

/** Until a face is there, and for letters that it lacks (Arabic, Japanese), one of the same kind and weight stands in. */
export const faceStyle: FaceStyle = (face) => ({
  fontFamily: `${face}, ${face.startsWith('RobotoMono') ? 'monospace' : 'sans-serif'}`,
  fontWeight: /Bold|Black/.test(face) ? '700' : '400',
});
