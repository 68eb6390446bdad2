interface Place {
  readonly street?: string | null;
  readonly number?: string | number | null;
}

/** "Avenida Paulista, 870", without what is unknown: some saved addresses have no street, some no number. */
export const streetLine = ({ street, number }: Place) => [street, number].filter(Boolean).join(', ');
