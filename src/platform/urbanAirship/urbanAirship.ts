export interface DeepLinkEvent {
  readonly deepLink?: string | null;
}

const listeners = new Set<(event: DeepLinkEvent) => void>();

/** The SDK for push messages. */
export const urbanAirship = {
  /** Calls the listener with the link of each notification that the customer opens. Returns the unsubscribe function. */
  onDeepLink(listener: (event: DeepLinkEvent) => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** A notification with this link was opened. */
  openDeepLink: (deepLink: string) => listeners.forEach((listener) => listener({ deepLink })),
};
