/**
 * Products and banners go out as lists in one text. A separator inside a name would begin a new entry, so it is written
 * as in an address.
 */
export const escapeSeparators = (value: unknown) =>
  String(value).replace(/[;#,|]/g, (separator) => encodeURIComponent(separator));
