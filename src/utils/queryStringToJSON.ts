function decoded(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    // A stray "%" comes from links that were never encoded.
    return value;
  }
}

/** An address's parameters: those after its "?" or, when it has none, after its "#". */
export function queryStringToJSON(url: string): Record<string, string> {
  const query = url.split('?')[1] ?? url.split('#')[1] ?? '';
  return Object.fromEntries(
    query.split('&').map((pair) => {
      const [key = '', ...value] = pair.split('=');
      return [key, decoded(value.join('='))];
    }),
  );
}
