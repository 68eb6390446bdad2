/*
 * Tests both storage services through their public methods, including missing, unreadable and
 * expired entries. The tests share the same keys, so these are cleared after each one.
 */
import { StorageExpireService } from './StorageExpireService';
import { StorageService } from './StorageService';

// The returned promise makes the runner wait for the removals before the next test starts.
afterEach(() => {
  vi.useRealTimers();
  return Promise.all(['key', 'other'].map((key) => StorageService.remove(key)));
});

test('stores texts and objects, and returns null for missing keys', async () => {
  // 0 is falsy and is stored as an empty text, which `getObject` then reads as null.
  await StorageService.setString('key', 0);
  expect(await StorageService.getString('key')).toBe('');
  expect(await StorageService.getObject('key')).toBeNull();
  await StorageService.setObject('key', { a: [1] });
  expect(await StorageService.getObject('key')).toEqual({ a: [1] });
  expect([await StorageService.getString('other'), await StorageService.getObject('other')]).toEqual([null, null]);
  // Unlike `StorageExpireService`, `getObject` passes the parse error on to its caller.
  await StorageService.setString('key', '{');
  await expect(StorageService.getObject('key')).rejects.toThrow(SyntaxError);
});

test('removes a value after its expiry', async () => {
  vi.useFakeTimers();
  await StorageExpireService.setItem('key', { a: 1 }, 60);
  // A falsy value is ignored, so the object stored just before must survive this call.
  await StorageExpireService.setItem('key', 0, 60);
  // The entry is still valid at exactly 60 seconds, because the expiry is compared with `>=`; one
  // millisecond later it is gone.
  vi.advanceTimersByTime(60_000);
  expect(await StorageExpireService.getItem('key')).toEqual({ a: 1 });
  vi.advanceTimersByTime(1);
  expect(await StorageExpireService.getItem('key')).toBeNull();
  // Checks that the expired entry was deleted, not merely hidden.
  expect(await StorageService.getString('key')).toBeNull();

  await StorageExpireService.setItem('key', 'for ever');
  vi.advanceTimersByTime(1e12);
  expect(await StorageExpireService.getItem('key')).toBe('for ever');
  // This text isn't JSON, so parsing fails and the entry counts as missing.
  await StorageService.setString('key', 'no record');
  expect(await StorageExpireService.getItem('key')).toBeNull();
});

test("the storage services can't be constructed", () => {
  for (const Service of [StorageService, StorageExpireService]) {
    expect(() => new Service()).toThrow("StoreService can't be instantiate.");
  }
});
