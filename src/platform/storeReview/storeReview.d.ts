/** The system's dialog for rating the app. */
export declare const storeReview: {
  isAvailable(): boolean;
  /** Requests the dialog; the system decides whether to show it. */
  ask(): Promise<void>;
};
