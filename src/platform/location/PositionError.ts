/** Rejection of `currentPosition`. Its `code` is one of the three constants. */
export class PositionError extends Error {
  static readonly REFUSED = 1;
  static readonly UNAVAILABLE = 2;
  static readonly TIMED_OUT = 3;
  readonly code: number;

  constructor(code: number) {
    super(`no position (${code})`);
    this.code = code;
  }
}
