/** Why a request fails whose customer has signed out meanwhile. Nobody waits for it any more. */
export class SessionEnded extends Error {
  constructor() {
    super('the session has ended');
  }
}
