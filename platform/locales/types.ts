export interface Locales {
  /** Language tags in the user's order of preference, as "en-US". */
  getLanguageTags(): string[];
  /** The phone's region setting, as "GB". */
  getRegion(): string | undefined;
  /** IANA name, as "Europe/Berlin". */
  getTimeZone(): string;
  /** Whether the layout is mirrored. A phone's system decides it, and in a browser the language that was last used. */
  isRTL(): boolean;
  /** Decides it for developers, from the next start on. */
  forceRTL(isRTL: boolean): void;
  /** Tells which way the texts run that now show. */
  noteLanguage(language: { isRTL: boolean }): void;
}
