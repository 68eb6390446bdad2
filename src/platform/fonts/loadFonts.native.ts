import { loadAsync } from 'expo-font';

import type { Fonts } from './loadFonts';

export async function loadFonts(fonts: Fonts) {
  // One by one, so that a damaged file doesn't affect the others.
  await Promise.allSettled(Object.entries(fonts).map(([name, file]) => loadAsync(name, file)));
}
