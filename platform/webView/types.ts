import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Shows a web page within a screen. */
export interface WebViewProps {
  url: string;
  /** Names the page for those who cannot see it. */
  title: string;
  style?: StyleProp<ViewStyle>;
}

export interface MessagingWebViewHandle {
  /** Posts a message to the page's window. A page of another origin than `origin` doesn't get it. */
  post(message: object): void;
}

/** Shows a page that talks to the app through its window's messages. The user may leave it for any other page. */
export interface MessagingWebViewProps extends WebViewProps {
  /** Scheme and host of the only pages that are listened and talked to. */
  origin: string;
  /** The data of a message, as JSON. */
  onMessage(text: string): void;
  ref?: Ref<MessagingWebViewHandle>;
}

/** The page in front, as its address bar would tell it. */
export interface BrowsedPage {
  url: string;
  /** If not, the page before it may still be the one that is seen. */
  isSure: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface BrowsingWebViewHandle {
  goBack(): void;
  goForward(): void;
  reload(): void;
}

/** Shows pages between which the user moves, as in a tab of a browser. Another `url` is opened in it, too. */
export interface BrowsingWebViewProps extends WebViewProps {
  /** Asked before a page leads to another one. */
  mayOpen(url: string): boolean;
  /**
   * A page has asked for an address that it may not open. `page` is its own address: where nobody can tell for sure who
   * has asked, nothing is told.
   */
  onRefused(url: string, page: string): void;
  onPage(page: BrowsedPage): void;
  ref?: Ref<BrowsingWebViewHandle>;
}
