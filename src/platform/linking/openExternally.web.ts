export function openExternally(address: string) {
  window.location.assign(address);
  return Promise.resolve(true);
}
