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

/** Formats "Avenida Paulista, 870"; some saved addresses have no street or no number. */
export const streetLine = ({ street, number }: Place) => joinParts([street, number], ', ');

/** Returns the lines of an address on a card: street, district and city, as far as they are known. */
export const addressLines = ({ neighborhood, city, state, ...place }: Address) =>
  [streetLine(place), neighborhood, joinParts([city, state], '/')].filter((line) => !!line);
