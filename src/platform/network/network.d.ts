export interface NetworkState {
  readonly type: string;
  readonly isConnected: boolean;
  readonly details: { readonly ssid?: string } | null;
}
/** Tells the state at once and after each change; the result ends that. */
export declare function onNetworkChange(listener: (state: NetworkState) => void): () => void;
export declare function networkState(kind?: string): Promise<NetworkState>;
