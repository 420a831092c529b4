const isWebPage = (url: string) => /^https?:\/\//i.test(url);

const hostOf = (url: string) => /^\w+:\/\/([^/?#]*)/.exec(url)?.[1]?.toLowerCase();

/** The phone tells of a page's start a little later than of what the page asks for. */
const HEARING = 100;

/** Tells which page speaks, for whatever acts on its word. A page may name any other one as the next. */
export class ShownPage {
  /** The last address of each host whose page may be the one that runs. */
  private candidates: string[] = [];
  private moves = 0;

  /** Android tells of a page's start only when it has taken the last one's place, and of ends that never were. */
  constructor(private readonly isCommittedAtStart: boolean) {}

  start(url: string): void {
    // On iOS any of them may have come meanwhile: one that goes on loading never ends.
    const others = this.candidates.filter((candidate) => hostOf(candidate) !== hostOf(url));
    this.set(this.isCommittedAtStart ? [url] : [...others, url]);
  }

  /** Follows only a success: what failed to load has replaced nothing. */
  finish(url: string): void {
    if (!this.isCommittedAtStart) this.set([url]);
  }

  private set(candidates: string[]): void {
    if (String(candidates.map(hostOf)) !== String(this.candidates.map(hostOf))) this.moves++;
    this.candidates = candidates;
  }

  /** The address of the page that runs; nothing while that may be one of several from different hosts. */
  get url(): string | undefined {
    return this.candidates.length === 1 ? this.candidates[0] : undefined;
  }

  /** The page that asks for something right now, if it is still the same when all news of it has come. */
  async getAsking(): Promise<string | undefined> {
    const { url, moves } = this;
    await new Promise((resolve) => setTimeout(resolve, HEARING));
    return this.moves === moves ? url : undefined;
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
