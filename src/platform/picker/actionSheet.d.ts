/** The system's action sheet; `show` is undefined where there is none. `onChoose` receives the option's index. */
export const actionSheet: {
  show?: ((options: string[], cancelIndex: number, onChoose: (index: number) => void) => void) | undefined;
};
