export interface InAppBrowserOptions {
  toolbarColor: string;
  showInRecents?: boolean;
}

export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  warmUp(): Promise<void>;
  open(url: string, options: InAppBrowserOptions): Promise<unknown>;
}
