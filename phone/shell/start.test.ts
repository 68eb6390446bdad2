import { setTimeout } from 'node:timers/promises';

import { platforms, withPhone } from '../journey';

test.each(platforms)('renders no text before its font has loaded on %s', async (platform) => {
  const loaded: string[] = [];
  await withPhone(
    platform,
    async (phone) => {
      const { props } = await phone.see('Entre ou cadastre-se', ({ name }) => name === 'RCTText');
      expect(loaded).toContain(props.fontFamily);
    },
    {
      ExpoFontLoader: {
        getLoadedFonts: () => [],
        loadAsync: async (name: string) => {
          await setTimeout(300);
          loaded.push(name);
        },
      },
    },
  );
});
