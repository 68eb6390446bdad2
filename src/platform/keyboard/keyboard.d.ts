/** The keyboard on the screen. */
export declare const keyboard: {
  /**
   * Tells of each coming and going, and at once of a keyboard that is there already; the result ends that. In a browser,
   * where many have a keyboard of keys, it counts as there while someone is typing or has moved on to a button.
   */
  listen(listener: (isOpen: boolean) => void): () => void;
};
