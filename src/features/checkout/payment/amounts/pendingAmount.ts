/** The amount that the customer has just typed, before the payment hears of it. */
let send: (() => void) | undefined;

export const pendingAmount = {
  set(next: (() => void) | undefined) {
    send = next;
  },
  /** Sends it now; tells whether there was one. */
  flush() {
    const wasWaiting = !!send;
    send?.();
    send = undefined;
    return wasWaiting;
  },
};
