export interface InAppBrowserOptions {
  toolbarColor: string;
  showInRecents?: boolean;
}

export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  warmUp(): Promise<void>;
  /** On phones it ends when the user is back, with the type "cancel". */
  open(url: string, options: InAppBrowserOptions): Promise<unknown>;
}
