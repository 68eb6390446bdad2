// A browser never says what it can open: maps and stores have web addresses there, their own schemes lead nowhere.
export const canOpenOutside = (address: string) => Promise.resolve(/^(https?|tel|mailto):/i.test(address));

export function openOutside(address: string) {
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  else window.location.href = address;
  return Promise.resolve(true);
}
