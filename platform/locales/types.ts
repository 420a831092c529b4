export interface Locales {
  /** Language tags in the user's order of preference, as "en-US". */
  getLanguageTags(): string[];
  /** The phone's region setting, as "GB". */
  getRegion(): string | undefined;
  /** IANA name, as "Europe/Berlin". */
  getTimeZone(): string;
  isRTL(): boolean;
  /** Mirrors the layout from the next start on. */
  forceRTL(isRTL: boolean): void;
}
