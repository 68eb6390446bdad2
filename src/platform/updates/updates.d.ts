export interface Update {
  readonly id: string;
  /** Whether the app must not continue without it. */
  readonly isMandatory: boolean;
  /** Whether it was installed before, failed to start and was rolled back. */
  readonly hasFailed: boolean;
}

export interface Progress {
  /** Fraction from 0 to 1. */
  readonly part: number;
  /** Undefined if the sizes are unknown. */
  readonly bytes?: { readonly received: number; readonly total: number };
}

/** Updates of the app's JavaScript without a release in the app store. */
export interface Updates {
  /**
   * Confirms that the running version has started: an unconfirmed update is rolled back at the next start. Also applies
   * an update that waited for this start.
   */
  confirmStart(): Promise<void>;
  /** Resolves to the available update, if any. */
  check(): Promise<Update | null>;
  download(update: Update, onProgress: (progress: Progress) => void): Promise<void>;
  /** Restarts the app with the downloaded update, or applies it at the next start. */
  install(update: Update, isAtOnce: boolean): Promise<void>;
  /** Resolves to the running update; null for the installed version. */
  getRunning(): Promise<Pick<Update, 'id'> | null>;
  /** Deletes all downloaded updates. */
  clear(): Promise<void>;
}
export declare const updates: Updates;
