const isWebPage = (url: string) => /^https?:\/\//i.test(url);

const hostOf = (url: string) => /^\w+:\/\/([^/?#]*)/.exec(url)?.[1]?.toLowerCase();

/** Tells which page speaks, for whatever acts on its word. A page may name any other one as the next. */
export class ShownPage {
  private shown?: string;
  private coming?: string;

  /** Android tells of a page's start only when it has taken the last one's place, and of ends that never were. */
  constructor(private readonly isCommittedAtStart: boolean) {}

  start(url: string): void {
    if (this.isCommittedAtStart) this.shown = url;
    else this.coming = url;
  }

  /** After success only: what failed to load has replaced nothing. */
  finish(url: string): void {
    if (this.isCommittedAtStart) return;
    this.shown = url;
    this.coming = undefined;
  }

  /** The address of the page that runs; nothing while that may be either of two from different hosts. */
  get url(): string | undefined {
    const { shown, coming } = this;
    if (!shown || !coming) return shown ?? coming;
    return hostOf(shown) === hostOf(coming) ? coming : undefined;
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
