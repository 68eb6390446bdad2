export declare const keyboard: {
  /**
   * Calls the listener when the keyboard opens or closes, and at once when it is open; returns the unsubscribe function.
   * In a browser, where many have a hardware keyboard, it counts as open from the focus of a field until nothing has the
   * focus.
   */
  listen(listener: (isOpen: boolean) => void): () => void;
};
