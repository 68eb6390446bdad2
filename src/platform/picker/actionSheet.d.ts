/** The system's sheet of options to press, where it has one. `onChoose` gets the index of the option. */
export const actionSheet: {
  show?: ((options: string[], cancelIndex: number, onChoose: (index: number) => void) => void) | undefined;
};
