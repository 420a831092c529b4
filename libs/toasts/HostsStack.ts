/**
 * Keeps the registered hosts in order and tells subscribers of each change. The list is replaced,
 * never edited, and untouched hosts stay the same objects, so `last` can serve as the snapshot of
 * useSyncExternalStore. A known id keeps its position in pushOrReplace; useSetActiveHost removes
 * the id first, which is why a new measurement moves its host to the end.
 */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Host {
  id: string;
  /** From the corner of the app's frame; none until measured. */
  rect?: Rect;
}

type Listener = (stack: readonly Host[]) => void;

/** The places where bottom toasts may sit. The last one counts. */
export class HostsStack {
  private stack: readonly Host[] = [];
  private subscribers: readonly Listener[] = [];

  last = () => this.stack.at(-1);

  pushOrReplace = (id: string, rect?: Rect) => {
    const isKnown = this.stack.some((host) => host.id === id);
    this.change(
      isKnown
        ? this.stack.map((host) => (host.id === id ? { id, rect } : host))
        : [...this.stack, { id, rect }],
    );
  };

  remove = (id: string) => this.change(this.stack.filter((host) => host.id !== id));

  subscribe = (listener: Listener) => {
    this.subscribers = [...this.subscribers, listener];
    return () => {
      this.subscribers = this.subscribers.filter((other) => other !== listener);
    };
  };

  private change(stack: readonly Host[]) {
    this.stack = stack;
    this.subscribers.forEach((listener) => listener(stack));
  }
}
