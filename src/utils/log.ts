/** The debug log, which the developer menu switches on and off. */
export const log = {
  enabled: __DEV__,
  toggleLogging(): void {
    log.enabled = !log.enabled;
  },
  info(text: string): void {
    if (log.enabled) console.info(text);
  },
  debug(text: string): void {
    if (log.enabled) console.debug(text);
  },
};
