export interface Update {
  readonly id: string;
  /** The app must not go on without it. */
  readonly isMandatory: boolean;
  /** It was installed before, did not start and was rolled back. */
  readonly hasFailed: boolean;
}

export interface Progress {
  /** From 0 to 1. */
  readonly part: number;
  /** Where they are known. */
  readonly bytes?: { readonly received: number; readonly total: number };
}

/** New versions of the app's script that come without the phone's store. */
export interface Updates {
  /**
   * Confirms that the running version has started: an unconfirmed update is rolled back at the next start. Also applies
   * an update that waited for this start.
   */
  confirmStart(): Promise<void>;
  /** The update that is offered, if any. */
  check(): Promise<Update | null>;
  download(update: Update, onProgress: (progress: Progress) => void): Promise<void>;
  /** Restarts the app into the downloaded update at once, or leaves that to its next start. */
  install(update: Update, isAtOnce: boolean): Promise<void>;
  /** The update that runs; null for the version that was installed. */
  getRunning(): Promise<Pick<Update, 'id'> | null>;
  /** Forgets every update that was downloaded. */
  clear(): Promise<void>;
}
export declare const updates: Updates;
