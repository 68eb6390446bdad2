export async function openOutside(address: string) {
  // Browsers don't report what they can open. Maps and app stores have web addresses there; custom schemes lead
  // nowhere.
  if (!/^(https?|tel|mailto):/i.test(address)) return false;
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  else window.location.href = address;
  return true;
}
