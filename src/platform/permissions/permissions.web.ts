import type { PermissionAnswer, PermissionKind } from './permissions';

const names: Record<PermissionKind, string | undefined> = {
  CAMERA: 'camera',
  LOCATION_WHEN_IN_USE: 'geolocation',
  LOCATION: 'geolocation',
  MICROPHONE: 'microphone',
  CALENDAR: undefined,
};
// "prompt" means that the customer hasn't been asked yet.
const answers: Record<string, PermissionAnswer> = { granted: 'granted', denied: 'blocked', prompt: 'denied' };

export async function checkSystemPermission(kind: PermissionKind): Promise<PermissionAnswer> {
  const name = names[kind];
  if (!name) return 'unavailable';
  const { permissions } = navigator;
  if (!permissions) return 'not-checked';
  const { state } = await permissions.query({ name: name as PermissionName });
  return answers[state] ?? 'not-checked';
}

async function ask(kind: PermissionKind) {
  if (kind === 'CAMERA' || kind === 'MICROPHONE') {
    const stream = await navigator.mediaDevices.getUserMedia({ video: kind === 'CAMERA', audio: kind !== 'CAMERA' });
    for (const track of stream.getTracks()) track.stop();
  } else {
    await new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject));
  }
}

/** Uses the feature once, since browsers only show their permission dialog then. */
export async function requestSystemPermission(kind: PermissionKind): Promise<PermissionAnswer> {
  if (!names[kind]) return 'unavailable';
  await ask(kind).catch(() => {});
  return checkSystemPermission(kind);
}

export const openSystemSettings = () => Promise.resolve();

// Browsers allow the request only after a press, and the web app sends no notifications of its own.
export const requestNotificationPermission = () => Promise.resolve();
