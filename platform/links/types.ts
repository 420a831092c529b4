/** Links into and out of the app. In a browser the address bar plays no part: tests feed links in. */
export interface Links {
  canOpen(url: string): Promise<boolean>;
  open(url: string): Promise<void>;
  /** The link that opened the app; the same answer for the whole launch. */
  getInitialURL(): Promise<string | null>;
  subscribe(listener: (url: string) => void): () => void;
}
