/** Thrown when the customer signed out while the request was running. Callers ignore it. */
export class SessionEnded extends Error {
  constructor() {
    super('the session has ended');
  }
}
