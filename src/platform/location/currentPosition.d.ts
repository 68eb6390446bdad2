export interface Position {
  readonly coords: { readonly latitude: number; readonly longitude: number };
}
export interface PositionOptions {
  readonly enableHighAccuracy: boolean;
  /** Milliseconds until it fails, the system's question to the customer included. */
  readonly timeout: number;
  /** How old in milliseconds a known position may be. */
  readonly maximumAge: number;
}
/** Rejects with a `PositionError`. */
export declare function currentPosition(options: PositionOptions): Promise<Position>;
