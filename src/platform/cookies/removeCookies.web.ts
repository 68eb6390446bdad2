/**
 * Overwrites each named cookie with one that expires at once.
 */
export function removeCookies(names: readonly string[]) {
  for (const name of names) document.cookie = `${name}=; path=/; max-age=0`;
}
