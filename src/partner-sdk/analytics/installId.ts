import { partnerStorage } from '../services/partnerStorage';

const KEY = '@clientInstallId';

/** A random UUID whose digits also depend on the time. */
function makeInstallId() {
  let time = Date.now();
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor((time + Math.random() * 16) % 16);
    time = Math.floor(time / 16);
    return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
  });
}

/** Returns the permanent id of this installation. */
export async function installId() {
  const known = await partnerStorage.get(KEY);
  if (known) return known;
  const made = makeInstallId();
  await partnerStorage.set(KEY, made);
  return made;
}
