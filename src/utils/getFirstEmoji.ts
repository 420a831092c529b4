const PICTURE = '\\p{Extended_Pictographic}[\\uFE0F\\u{1F3FB}-\\u{1F3FF}\\u{E0020}-\\u{E007F}]*';
const FLAG = '[\\u{1F1E6}-\\u{1F1FF}]{2}';
const KEYCAP = '[#*0-9]\\uFE0F?\\u20E3';
const EMOJI = new RegExp(`${FLAG}|${KEYCAP}|${PICTURE}(?:\\u200D${PICTURE})*`, 'u');

/** The first emoji of a text, whole: with its skin tone and all that is joined to it. */
export const getFirstEmoji = (text: string): string | undefined => EMOJI.exec(text)?.[0];
