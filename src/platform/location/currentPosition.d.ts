export interface Position {
  readonly coords: { readonly latitude: number; readonly longitude: number };
}
export interface PositionOptions {
  readonly enableHighAccuracy: boolean;
  /** Time limit in milliseconds, including the system's permission dialog. */
  readonly timeout: number;
  /** Maximum age of a cached position in milliseconds. */
  readonly maximumAge: number;
}
/** Rejects with a `PositionError`. */
export declare function currentPosition(options: PositionOptions): Promise<Position>;
