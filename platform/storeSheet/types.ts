export interface StoreProduct {
  iTunesItemIdentifier: number;
  campaignToken: string;
  providerToken: string;
}

/** The App Store's page of another app, as a sheet over this one. Both operations fail where there is none. */
export interface StoreSheet {
  loadProductWithParameters(product: StoreProduct): Promise<void>;
  /** Shows the page that was loaded. */
  presentViewController(animated: boolean): Promise<void>;
}
