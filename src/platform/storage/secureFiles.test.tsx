/*
 * Runs the phone's encrypted files against a map from path to bytes that takes the place of the
 * disk. The tests look at both sides: the bytes in the map, and what `getItem` returns once a file
 * or its key is gone.
 */
import { keyValue } from './keyValue';
import { secureFiles } from './secureFiles.native';

const disk = vi.hoisted(() => new Map<string, Uint8Array>());
/**
 * Read at each write, so a test can fill the disk and free it again.
 */
let isFull = false;

vi.mock('expo-file-system', () => ({
  Paths: { cache: '' },
  File: class {
    readonly path: string;
    constructor(_folder: string, path: string) {
      this.path = path;
    }
    get exists() {
      return disk.has(this.path);
    }
    bytes = () => Promise.resolve(disk.get(this.path));
    write(content: Uint8Array) {
      if (isFull) return Promise.reject(new Error('no space left'));
      disk.set(this.path, content);
      return Promise.resolve();
    }
    delete = () => disk.delete(this.path);
  },
}));

// The test environment's `ArrayBuffer` differs from the one that the encryption returns.
beforeAll(async () => {
  // The digest itself doesn't matter; it is a short way to a buffer made by the crypto
  // implementation, and so to its constructor.
  const { constructor } = await crypto.subtle.digest('SHA-256', new Uint8Array());
  vi.stubGlobal('ArrayBuffer', constructor);
});
afterAll(() => void vi.unstubAllGlobals());

/**
 * Values go in and come out as base64. "identity card" has 13 characters, so the first photo is
 * 13,000 bytes before encoding.
 */
const photo = (text: string) => Buffer.from(text.repeat(1000)).toString('base64');
const [first, second] = [photo('identity card'), photo('driving licence')];

test('encrypts photos on the phone and removes them for good', async () => {
  await secureFiles.setItem('front', first);
  await secureFiles.setItem('back', second);
  expect([await secureFiles.getItem('front'), await secureFiles.getItem('back')]).toEqual([first, second]);
  // In latin1 each byte becomes one character, so unencrypted text would be found by the search
  // below.
  const files = [...disk.values()].map((bytes) => Buffer.from(bytes).toString('latin1'));
  expect(files).toHaveLength(2);
  expect(files.join('')).not.toMatch(/identity|licence/);

  // A map keeps the order of insertion, so its first entry is the file of "front".
  const [[path, bytes]] = [...disk] as [[string, Uint8Array]];
  await secureFiles.removeItem('front');
  expect([disk.size, await secureFiles.getItem('front')]).toEqual([1, null]);
  // A restored file can't be decrypted, since its key is gone.
  disk.set(path, bytes);
  expect(await secureFiles.getItem('front')).toBeNull();
  expect(await keyValue.getItem('front')).toBeNull();
});

test("a photo that can't be stored removes the previous one", async () => {
  await secureFiles.setItem('front', first);
  isFull = true;
  // `setItem` removes the old file and key before it writes, and stores the new key only after the
  // write. A failure in between leaves neither photo.
  await expect(secureFiles.setItem('front', second)).rejects.toThrow('no space left');
  isFull = false;
  expect(await secureFiles.getItem('front')).toBeNull();
});
