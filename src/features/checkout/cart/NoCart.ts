/** Thrown by everything that needs an open cart. */
export class NoCart extends Error {
  constructor() {
    super('no cart is open');
  }
}
