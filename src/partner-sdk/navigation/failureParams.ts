export interface FailureParams {
  readonly title?: string;
  readonly message?: string;
  readonly origin?: string;
  /** Replaces the navigation to the home page. */
  readonly goStart?: () => void;
}

export interface GenericErrorParams extends FailureParams {
  /** Action of the first button; goes back by default. */
  readonly tryAgain?: () => void;
  /** Page name for analytics. Without it and without `tag`, nothing is reported. */
  readonly tagScreenView?: string;
  /** Derives the analytics names from `contentEventCategory`. */
  readonly tag?: boolean;
  readonly contentEventCategory?: string;
}
