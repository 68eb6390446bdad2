import { partnerStorage } from './partnerStorage';

const KEY = '@memberNumber';

/** Rejects requests whose member has signed out meanwhile. */
export class MemberLeft extends Error {}

let clearedMembers = 0;

/** Returns a function that tells whether the current member has signed out since this call. */
export function watchMember() {
  const before = clearedMembers;
  return () => clearedMembers !== before;
}

const cleanups = new Set<() => void>();

/**
 * Registers a function that clears a member's data from memory. Modules register themselves, so that signing out loads
 * none of them.
 */
export const onMemberCleared = (forget: () => void) => void cleanups.add(forget);

// Writes run in order, and reads wait for them: requests read the stored number.
let lastChange: Promise<void> = Promise.resolve();

function change(write: () => Promise<void>) {
  lastChange = lastChange.catch(() => {}).then(write);
  return lastChange;
}

export const saveMemberNumber = (number: string) => change(() => partnerStorage.set(KEY, number));

export async function readMemberNumber() {
  await lastChange;
  return (await partnerStorage.get(KEY)) ?? '';
}

/** Called at sign-out, so that the next member finds neither bag nor points of this one. */
export function clearMember() {
  clearedMembers++;
  for (const forget of cleanups) forget();
  return change(async () => {
    await Promise.all([partnerStorage.remove(KEY), partnerStorage.remove('@SearchabledTexts')]);
  });
}
