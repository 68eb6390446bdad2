export function leaveFor(address: string) {
  window.location.assign(address);
  return Promise.resolve(true);
}
