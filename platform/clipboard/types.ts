export interface Clipboard {
  /**
   * True doesn't promise text: a browser that would first have to ask the user gives it too.
   */
  hasText(): Promise<boolean>;
  read(): Promise<string>;
  write(text: string): Promise<void>;
}
