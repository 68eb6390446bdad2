/** The amount that was typed but not yet sent to the payment's slice. */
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
