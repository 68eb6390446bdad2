export async function openOutside(address: string) {
  // A browser never says what it can open: maps and stores have web addresses there, their own schemes lead nowhere.
  if (!/^(https?|tel|mailto):/i.test(address)) return false;
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  else window.location.href = address;
  return true;
}
