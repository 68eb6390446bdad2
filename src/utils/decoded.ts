/** Decodes a part of an address. Links that were never encoded may contain a stray "%", and stay as they are. */
export function decoded(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
