type Maybe<T> = T | null | undefined;

interface Place {
  readonly street?: Maybe<string>;
  readonly number?: Maybe<string | number>;
}

interface Address extends Place {
  readonly neighborhood?: Maybe<string>;
  readonly city?: Maybe<string>;
  readonly state?: Maybe<string>;
}

const joinParts = (parts: readonly Maybe<string | number>[], separator: string) =>
  parts.filter(Boolean).join(separator);

/** "Avenida Paulista, 870", without what is unknown: some saved addresses have no street, some no number. */
export const streetLine = ({ street, number }: Place) => joinParts([street, number], ', ');

/** The lines of an address on a card: its street, its district and its city, as far as they are known. */
export const addressLines = ({ neighborhood, city, state, ...place }: Address) =>
  [streetLine(place), neighborhood, joinParts([city, state], '/')].filter((line) => !!line);
