/** A push message as its sender wrote it. */
export interface PushPayload {
  readonly gcm?: { readonly message_id?: string | undefined };
  readonly title?: string | null;
  readonly subtitle?: string | null;
  readonly body?: string | null;
  readonly sound?: string | null;
  /** Names the screen that the message is about. */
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
/** The system shows a message only as far as the listener tells it to. */
export type Present = (options: Presentation) => void;

/** The phone's push messages. What subscribes returns the unsubscribe function. */
export declare const push: {
  /** Whether the phone lets the app receive messages. */
  register(): Promise<boolean>;
  /** Where back-ends send this phone's messages to. */
  getToken(): Promise<string | null>;
  /** The same at Apple's push service; nothing on other phones. */
  getAppleToken(): Promise<string | null>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  onForeground(listener: (payload: PushPayload, present: Present) => void): () => void;
  onBackground(listener: (payload: PushPayload, present: Present) => void): () => void;
  /** The customer tapped a message while the app ran. */
  onOpened(listener: (notification: PushNotification) => void): () => void;
  /** The message whose tap started the app, once a run. */
  consumeInitialNotification(): Promise<PushNotification | null>;
  /** Ends the token, and takes the messages that the phone still shows, and their number, away. */
  unregisterCustomer(): Promise<void>;
  /** The number on the app's icon. */
  setBadge(count: number): Promise<void>;
};
