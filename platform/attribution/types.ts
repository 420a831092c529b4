export interface AttributionConfiguration {
  appToken: string;
  environment: 'production' | 'sandbox';
  eventBuffering: boolean;
  logLevel: 'error' | 'verbose';
}

export interface Attribution {
  create(configuration: AttributionConfiguration): void;
  /** Tells the service which link opened the app. */
  openUrl(url: string): void;
}
