/**
 * Makes the app's font files: "npx tsx scripts/buildFonts.mjs". Run it after a change of the signs or the faces.
 * The text faces are cut down with pyftsubset (Debian: fonttools, python3-brotli).
 */
import { execFileSync } from 'node:child_process';
import { copyFileSync, mkdirSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import opentype from 'opentype.js';
import { stepsSign, tokenSign } from '../libs/design-kit/icons/signs.ts';
import { placeOutline } from './placeOutline.mjs';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const require = createRequire(import.meta.url);
const families = {
  inter: dirname(require.resolve('@expo-google-fonts/inter/package.json')),
  'roboto-mono': dirname(require.resolve('@expo-google-fonts/roboto-mono/package.json')),
  tomorrow: dirname(require.resolve('@expo-google-fonts/tomorrow/package.json')),
};

const faces = {
  'Inter-Regular': ['inter', '400Regular/Inter_400Regular.ttf'],
  'Inter-Medium': ['inter', '500Medium/Inter_500Medium.ttf'],
  'Inter-Bold': ['inter', '700Bold/Inter_700Bold.ttf'],
  'Inter-ExtraBold': ['inter', '800ExtraBold/Inter_800ExtraBold.ttf'],
  'Inter-Black': ['inter', '900Black/Inter_900Black.ttf'],
  'Inter-Italic': ['inter', '400Regular_Italic/Inter_400Regular_Italic.ttf'],
  'RobotoMono-Thin': ['roboto-mono', '100Thin/RobotoMono_100Thin.ttf'],
  'RobotoMono-Regular': ['roboto-mono', '400Regular/RobotoMono_400Regular.ttf'],
  'RobotoMono-Medium': ['roboto-mono', '500Medium/RobotoMono_500Medium.ttf'],
  'RobotoMono-Bold': ['roboto-mono', '700Bold/RobotoMono_700Bold.ttf'],
  'Tomorrow-BoldItalic': ['tomorrow', '700Bold_Italic/Tomorrow_700Bold_Italic.ttf'],
};

const latin = [
  '0020-007E,00A0-017F,0192,02C6,02DA,02DC', // letters of the app's languages
  '2002-200B,2010-2015,2018-201E,2020-2022,2026,202F,2030,2032,2033,2039,203A,2044', // punctuation
  '20AC,20BF,2122,2190-2193,2196-2199,2212,2248,2260,2264,2265,221E', // currencies, arrows, arithmetic
];
// Phones carry the faces with them, so names in other alphabets can keep the app's look there.
const everywhere = [...latin, '0180-024F,0300-036F,0370-052F,1E00-1EFF,20A0-20BF'];

/** Contextual alternates stay out: they would turn the "0x" of an address into a multiplication sign. */
const features = 'kern,mark,mkmk,ccmp,locl,tnum';

function cutFace([family, file], ranges, target, ...options) {
  execFileSync('pyftsubset', [
    join(families[family], file),
    `--unicodes=${ranges.join()}`,
    `--layout-features=${features}`,
    `--output-file=${join(root, target)}`,
    ...options,
  ]);
}

/** Inter's measures: a sign must neither move the line that it stands in nor be taller than its digits. */
const inter = { unitsPerEm: 2048, ascender: 1984, descender: -494, capHeight: 1490 };

function createSign(name, unicode, { width, path }, left, right) {
  const scale = inter.capHeight / 100;
  const outline = placeOutline(path, { x: left, y: inter.capHeight, scale, flip: true });
  return new opentype.Glyph({ name, unicode, advanceWidth: left + width * scale + right, path: outline });
}

function createSignFont() {
  const { unitsPerEm, ascender, descender } = inter;
  return new opentype.Font({
    familyName: 'roziv_font',
    styleName: 'Regular',
    unitsPerEm,
    ascender,
    descender,
    tables: { os2: { usWinAscent: ascender, usWinDescent: -descender } },
    glyphs: [
      new opentype.Glyph({ name: '.notdef', advanceWidth: 1024, path: new opentype.Path() }),
      createSign('token', 0xe803, tokenSign, 110, 120),
      createSign('steps', 0xe804, stepsSign, 80, 170),
    ],
  });
}

mkdirSync(join(root, 'assets/fonts'), { recursive: true });
mkdirSync(join(root, 'public/fonts'), { recursive: true });
for (const [face, source] of Object.entries(faces)) {
  cutFace(source, latin, `public/fonts/${face}.woff2`, '--flavor=woff2');
  cutFace(source, everywhere, `assets/fonts/${face}.ttf`);
}
for (const [family, folder] of Object.entries(families)) {
  copyFileSync(join(folder, 'LICENSE_FONT'), join(root, `assets/fonts/LICENSE-${family}`));
}
const signFont = Buffer.from(createSignFont().toArrayBuffer());
writeFileSync(join(root, 'assets/fonts/roziv_font.otf'), signFont);
writeFileSync(
  join(root, 'platform/fonts/signFont.ts'),
  `// Written by scripts/buildFonts.mjs.\nexport const signFont =\n  '${signFont.toString('base64')}';\n`,
);
