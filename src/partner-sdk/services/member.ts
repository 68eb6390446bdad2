import { partnerStorage } from './partnerStorage';

const KEY = '@memberNumber';

/** What was asked for a member who has left since. Nobody waits for it any more. */
export class MemberLeft extends Error {}

let clearedMembers = 0;

/** Returns a function that tells whether the present member has left since. */
export function watchMember() {
  const before = clearedMembers;
  return () => clearedMembers !== before;
}

const cleanups = new Set<() => void>();

/** What is held in memory registers here how it is dropped, so that signing out loads none of it. */
export const onMemberCleared = (forget: () => void) => void cleanups.add(forget);

// Requests read the stored number: what is still being written comes first.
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

/** The customer has signed out: the next one must find neither bag nor points of this one. */
export function clearMember() {
  clearedMembers++;
  for (const forget of cleanups) forget();
  return change(async () => {
    await Promise.all([partnerStorage.remove(KEY), partnerStorage.remove('@SearchabledTexts')]);
  });
}
