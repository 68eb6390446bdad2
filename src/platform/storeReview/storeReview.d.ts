/** The phone's own question for stars in the app store. */
export declare const storeReview: {
  isAvailable(): boolean;
  /** The phone decides whether it really asks. */
  ask(): Promise<void>;
};
