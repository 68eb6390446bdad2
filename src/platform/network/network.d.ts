export interface NetworkState {
  readonly type: string;
  readonly isConnected: boolean;
  readonly details: { readonly ssid?: string } | null;
}
/** Calls the listener immediately and after each change. Returns the unsubscribe function. */
export declare function onNetworkChange(listener: (state: NetworkState) => void): () => void;
/** Resolves to the device's IP address; "0.0.0.0" if unknown. */
export declare function ipAddress(): Promise<string>;
export declare function networkState(kind?: string): Promise<NetworkState>;
