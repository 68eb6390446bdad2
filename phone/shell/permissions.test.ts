import { inject } from 'vitest';

test('the builds declare only the permissions that the app uses, with texts in Portuguese', () => {
  const declared = Object.entries(inject('declaredPermissions'));
  const android = declared.filter(([name]) => name.startsWith('android.')).map(([name]) => name.split('.').pop());
  expect(new Set(android)).toEqual(
    new Set([
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'CAMERA',
      'INTERNET',
      'POST_NOTIFICATIONS',
      'RECORD_AUDIO',
      'VIBRATE',
    ]),
  );
  // Those that Expo adds by default are in English.
  expect(declared.filter(([, text]) => text.includes('Allow'))).toEqual([]);
});
