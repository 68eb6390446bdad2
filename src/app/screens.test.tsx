/*
 * Checks that each name exported by the three screen indexes yields a function, after preloading
 * the lazy ones.
 */
import * as coreScreens from './coreScreens';
import * as fidelityScreens from './fidelityScreens';
import * as screens from './screens';

test.each(Object.entries({ ...coreScreens, ...fidelityScreens, ...screens }))(
  'the name %s has a screen',
  async (_, entry) => {
    expect('preload' in entry ? await entry.preload() : entry).toBeTypeOf('function');
  },
);
