let pressedAt = 0;

/** Remembers when the customer last pressed something. */
export const lastPress = {
  save() {
    pressedAt = Date.now();
  },
  isAfter: (time: number) => pressedAt > time,
};
