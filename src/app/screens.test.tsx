import * as coreScreens from './coreScreens';
import * as fidelityScreens from './fidelityScreens';
import type { ScreenName } from './navigation/ScreenName';
import * as screens from './screens';

const indexes = { screens, coreScreens, fidelityScreens };

test.each(Object.entries(indexes))('every name of %s leads to its screen', async (_, index) => {
  const entries = Object.entries(index) as [ScreenName, (typeof screens)[keyof typeof screens]][];
  for (const [name, entry] of entries) {
    const screen = 'preload' in entry ? await entry.preload() : entry;
    expect(screen, name).toBeTypeOf('function');
  }
});
