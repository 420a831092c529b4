const isWebPage = (url: string) => /^https?:\/\//i.test(url);

const hostOf = (url: string) => /^\w+:\/\/([^/?#]*)/.exec(url)?.[1]?.toLowerCase();

/** What phones tell of a page. It may be about one that is still on its way, while the last one still runs. */
export interface PageReport {
  url: string;
  loading: boolean;
}

/** Tells which page speaks, for whatever acts on its word. */
export class ShownPage {
  private loaded?: string;
  private latest: PageReport;

  constructor(url: string) {
    this.latest = { url, loading: true };
  }

  report({ url, loading }: PageReport): void {
    this.latest = { url, loading };
    if (!loading) this.loaded = url;
  }

  /** The address of the page that runs; nothing while that may be either of two from different hosts. */
  get url(): string | undefined {
    const { url, loading } = this.latest;
    const isSure = !loading || this.loaded === undefined || hostOf(this.loaded) === hostOf(url);
    return isSure ? url : undefined;
  }
}

/** A page's script that opens a new window leads on in the same one, but only to web pages: anything else might run in it. */
export const goTo = (url: string): string | undefined =>
  isWebPage(url)
    ? `window.location = ${JSON.stringify(url).replace(/[\u2028\u2029<]/g, escapeCharacter)}; true;`
    : undefined;

const escapeCharacter = (character: string) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** Whether a navigation stays within the web. Other links would leave the app, or lead back into it. */
export const isBrowsing = (url: string) => isWebPage(url) || /^about:(blank|srcdoc)/.test(url);
