export interface FailureParams {
  readonly title?: string;
  readonly message?: string;
  readonly origin?: string;
  /** In place of the home page. */
  readonly goStart?: () => void;
}

export interface GenericErrorParams extends FailureParams {
  /** What the first button does, in place of going back. */
  readonly tryAgain?: () => void;
  /** The page's name for the reports. Without it, and without `tag`, nothing is reported. */
  readonly tagScreenView?: string;
  /** Takes the names for the reports from `contentEventCategory`. */
  readonly tag?: boolean;
  readonly contentEventCategory?: string;
}
