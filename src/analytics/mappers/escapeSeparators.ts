/**
 * Encodes separators in names: products and banners are sent as lists in one text, where a separator would start a new
 * entry.
 */
export const escapeSeparators = (value: unknown) =>
  String(value).replace(/[;#,|]/g, (separator) => encodeURIComponent(separator));
