import { loadAsync } from 'expo-font';

import type { Fonts } from './loadFonts';

export async function loadFonts(fonts: Fonts) {
  // One by one: a damaged file must not cost the others.
  await Promise.allSettled(Object.entries(fonts).map(([name, file]) => loadAsync(name, file)));
}
