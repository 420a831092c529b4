const ARABIC_ZERO = 0x0660;

/** Replaces the Arabic-Indic digits by ASCII ones and leaves every other character as it is. */
export const convertArabicToLatin = (text: string) =>
  text.replace(/[\u0660-\u0669]/g, (digit) => String(digit.charCodeAt(0) - ARABIC_ZERO));
