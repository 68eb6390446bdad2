import { RemoteConfigService } from '@/core/toggles/RemoteConfigService';
import { configureTheme } from '@/theme/configureTheme';
import { loadFonts } from '@/theme/fonts';
import { delay } from '@/utils/delay';

/** No screen shows before the theme is built: it waits for the remote values only so long. */
const LIMIT_MS = 1000;
/** Those of the last start are at hand at once. */
const LIMIT_WITH_KNOWN_VALUES_MS = 250;

async function prepare() {
  // A phone doesn't redraw a text when its font has loaded.
  const fonts = Promise.race([loadFonts(), delay(LIMIT_MS)]);
  const remote = RemoteConfigService.init();
  await Promise.race([remote, delay(LIMIT_WITH_KNOWN_VALUES_MS)]);
  const isKnown = Object.keys(RemoteConfigService.getJson('designTokens')).length > 0;
  if (!isKnown) await Promise.race([remote, delay(LIMIT_MS - LIMIT_WITH_KNOWN_VALUES_MS)]);
  await fonts;
  configureTheme();
}

let preparing: Promise<void> | undefined;

/** Once it settles, the theme is built and the remote values are as good as this start gets them in time. */
export const prepareTheme = () => (preparing ??= prepare());
