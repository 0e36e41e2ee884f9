import type { ReactElement, Ref } from 'react';

/** Where the person has got to. */
export type PageState = { url: string; canGoBack: boolean; canGoForward: boolean };

/** The page on show. */
export type WebPage = {
  goBack(): void;
  goForward(): void;
  reload(): void;
  /** Runs a script in the page. A browser allows it only in pages of the app's own server. */
  injectJavaScript(script: string): void;
};

/** Where a page is; or the page itself, which then shares nothing with the app or any site. */
type Source = { address: string; html?: undefined } | { address?: undefined; html: string };

/** A web page among the app's own views. It can't read the device's files. */
export type WebViewProps = Source & {
  ref?: Ref<WebPage>;
  /** What a screen reader calls a browser's frame. Never the address, which may hold a token. */
  title: string;
  /** What sites are told of the device. A browser tells it by itself. */
  userAgent?: string;
  /** Runs in each page before its content is there. In a browser, only after that. */
  scriptBefore?: string;
  /** Runs in each page that has loaded. */
  scriptAfter?: string;
  /**
   * In a browser, whose scripts don't reach another origin: posted to each page of the origin that
   * was opened once it has loaded, and again whenever it changes.
   */
  greeting?: object;
  /** Asked before a page leads on to an address. A browser doesn't ask. */
  mayLoad?: (address: string) => boolean;
  onPageChange?: (state: PageState) => void;
  /** After each load, whether the page came or not. */
  onLoadEnd?: () => void;
  /** The page didn't come. A browser doesn't tell. */
  onLoadError?: () => void;
  /** What the page posts to the app. Only pages of the origin that was opened are heard. */
  onMessage?: (text: string) => void;
  /** A link wants a window of its own. Left out, the device decides; a browser opens a tab. */
  onNewWindow?: (address: string) => void;
  /** On phones, such a link leads on in the page's own place. */
  isOneWindow?: boolean;
  /** The page hands over a file. Only iOS leaves its download to the app. */
  onDownload?: (address: string) => void;
  /** Covers the page until it is there. */
  renderLoading: () => ReactElement;
};
