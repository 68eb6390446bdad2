export interface NetworkState {
  readonly type: string;
  readonly isConnected: boolean;
  readonly details: { readonly ssid?: string } | null;
}
/** Calls the listener at once and after each change; returns the unsubscribe function. */
export declare function onNetworkChange(listener: (state: NetworkState) => void): () => void;
/** The device's own address; "0.0.0.0" where nobody tells it. */
export declare function ipAddress(): Promise<string>;
export declare function networkState(kind?: string): Promise<NetworkState>;
