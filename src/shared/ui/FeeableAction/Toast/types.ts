export enum ToastType {
  DISCOUNT_APPLIED,
  PENDING_TRANSACTION,
  WORK_IN_BACKGROUND,
  GAS_FEE_SURGE,
  ERROR,
}

/** Milliseconds on screen. */
export enum ToastDuration {
  /** The toast stays until it is hidden. */
  INFINITE = -1,
  QUICK = 3000,
}

export interface ToastOptions {
  /** `QUICK` when absent. */
  duration?: number;
  /** In percent. Only `DISCOUNT_APPLIED` shows it. */
  discount?: number;
  /** Only `ERROR` shows it. */
  message?: string;
}

export type ShowToast = (type: ToastType, options?: ToastOptions) => void;

export interface ToastHandle {
  /** The one shown last, also after it was hidden. */
  readonly type?: ToastType;
  show: ShowToast;
  hide: () => void;
}
