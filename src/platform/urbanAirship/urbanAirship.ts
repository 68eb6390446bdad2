export interface DeepLinkEvent {
  readonly deepLink?: string | null;
}

const listeners = new Set<(event: DeepLinkEvent) => void>();

/** The SDK for push messages. */
export const urbanAirship = {
  /** Hears of the links of notifications that the customer opens. Returns the unsubscribe function. */
  onDeepLink(listener: (event: DeepLinkEvent) => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** A notification with this link was opened. */
  openDeepLink: (deepLink: string) => listeners.forEach((listener) => listener({ deepLink })),
};
