import { decoded } from './decoded';

/** Parses an address's parameters, from after its "?" or, without one, after its "#". */
export function queryStringToJSON(url: string): Record<string, string> {
  const query = url.split('?')[1] ?? url.split('#')[1] ?? '';
  return Object.fromEntries(
    query.split('&').map((pair) => {
      const [key = '', ...value] = pair.split('=');
      return [key, decoded(value.join('='))];
    }),
  );
}
