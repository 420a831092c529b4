import type { ComponentType } from 'react';

/** What a caller shows. Fields not named here are handed on to the content view. */
export interface ToastRecord {
  id?: string;
  /** Draws the content. */
  toast: ComponentType<never>;
  /** Takes the place of the standard frame with its timer, tap and motion. */
  container?: ComponentType<never>;
  position?: string;
  /** Milliseconds on screen; null, 0, less or infinite: until it is tapped or hidden. */
  duration?: number | null;
  /** Runs on a tap, before the toast goes. */
  onPress?: () => void;
  /** Runs after the toast went by a tap or its timer, not when code hid it. */
  onHide?: () => void;
  onShow?: () => void;
  [field: string]: unknown;
}

export interface ShownToast extends ToastRecord {
  id: string;
}

type Listener = (toasts: readonly ShownToast[]) => void;

let lastId = 0;
// One count for all controllers: an id never comes back while the app runs.
const nextId = () => String(++lastId);

/** The toasts that one layer of screens shows now. Its operations also work detached from the instance. */
export class ToastController {
  /** In the order shown. Replaced at each change, never edited. */
  toasts: readonly ShownToast[] = [];
  private subscriptions: readonly Listener[] = [];

  get isActive() {
    return this.toasts.length > 0;
  }

  /** Shows a toast, unless one with its id is on screen: that one stays, with its content and timer. */
  show = (toast: ToastRecord) => {
    const id = toast.id || nextId();
    if (this.toasts.some((shown) => shown.id === id)) return;
    this.setToasts([...this.toasts, { ...toast, id }]);
  };

  /** Without an id, hides all. */
  hide = (id?: string) => {
    if (!id) return this.cleanAll();
    this.setToasts(this.toasts.filter((shown) => shown.id !== id));
  };

  cleanAll = () => this.setToasts([]);

  /** Calls the listener at once and after every change. */
  subscribe = (listener: Listener) => {
    this.subscriptions = [...this.subscriptions, listener];
    listener(this.toasts);
    return () => {
      this.subscriptions = this.subscriptions.filter((other) => other !== listener);
    };
  };

  setToasts = (toasts: readonly ShownToast[]) => {
    this.toasts = toasts;
    this.subscriptions.forEach((listener) => listener(toasts));
  };
}
