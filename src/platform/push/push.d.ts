/** A push message as it was sent. */
export interface PushPayload {
  readonly gcm?: { readonly message_id?: string | undefined };
  readonly title?: string | null;
  readonly subtitle?: string | null;
  readonly body?: string | null;
  readonly sound?: string | null;
  /** Deep link of the screen to open. */
  readonly action?: string | null;
  readonly data?: Readonly<Record<string, unknown>> | null;
  readonly [key: string]: unknown;
}
export interface PushNotification {
  readonly payload?: PushPayload;
}

export interface Presentation {
  readonly alert: boolean;
  readonly sound: boolean;
  readonly badge: boolean;
}
/** Tells the system how to show the message; without a call it isn't shown. */
export type Present = (options: Presentation) => void;

/** Push messages of the phone. The `on…` functions return the unsubscribe function. */
export declare const push: {
  /** Resolves to whether the app may receive messages. */
  register(): Promise<boolean>;
  /** Resolves to the device's address for push messages. */
  getToken(): Promise<string | null>;
  /** Resolves to the address at Apple's push service; null on other phones. */
  getAppleToken(): Promise<string | null>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  onForeground(listener: (payload: PushPayload, present: Present) => void): () => void;
  onBackground(listener: (payload: PushPayload, present: Present) => void): () => void;
  /** Calls the listener when the customer taps a message while the app runs. */
  onOpened(listener: (notification: PushNotification) => void): () => void;
  /** Resolves to the message whose tap started the app, at the first call only; then to null. */
  consumeInitialNotification(): Promise<PushNotification | null>;
  /** Invalidates the token, and removes displayed messages and the icon's badge. */
  unregisterCustomer(): Promise<void>;
  /** Sets the number on the app's icon. */
  setBadge(count: number): Promise<void>;
};
