export interface NetworkState {
  readonly type: string;
  readonly isConnected: boolean;
  readonly details: { readonly ssid?: string } | null;
}
/** Calls the listener at once and after each change; returns the unsubscribe function. */
export declare function onNetworkChange(listener: (state: NetworkState) => void): () => void;
export declare function networkState(kind?: string): Promise<NetworkState>;
