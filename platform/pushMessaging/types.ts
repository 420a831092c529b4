export const AuthorizationStatus = { NOT_DETERMINED: -1, DENIED: 0, AUTHORIZED: 1, PROVISIONAL: 2 } as const;
export type AuthorizationStatus = (typeof AuthorizationStatus)[keyof typeof AuthorizationStatus];

export interface PushMessage {
  messageId?: string;
  data: Record<string, unknown>;
}

export interface PushMessaging {
  /** Reads the permission without asking for it. */
  getStatus(): Promise<AuthorizationStatus>;
  /** iOS: shows the system's question. */
  requestPermission(): Promise<AuthorizationStatus>;
  deleteToken(): Promise<void>;
  /** Whether the phone has the services that push messages need. */
  isAvailable(): Promise<boolean>;
  /** Prepares the phone for showing messages. */
  setUp(): Promise<void>;
  /** Messages that arrive while the app is in front. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  /** Messages that the user tapped while the app ran. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  /** The message whose tap opened the app, unless `onOpened` has told of it; given once. */
  getInitialMessage(): Promise<PushMessage | null>;
}
