import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';
import { configureTheme } from '@/theme/configureTheme';
import { loadFonts } from '@/theme/fonts';
import { delay } from '@/utils/delay';

/** How long the first screen waits for remote config and fonts. */
const LIMIT_MS = 1000;
/** Time limit when remote values are cached from the last start. */
const LIMIT_WITH_KNOWN_VALUES_MS = 250;

async function prepare() {
  // Phones don't redraw a text when its font has loaded.
  const fonts = Promise.race([loadFonts(), delay(LIMIT_MS)]);
  const remote = RemoteConfigService.init();
  await Promise.race([remote, delay(LIMIT_WITH_KNOWN_VALUES_MS)]);
  const isKnown = Object.keys(RemoteConfigService.getJson('designTokens')).length > 0;
  if (!isKnown) await Promise.race([remote, delay(LIMIT_MS - LIMIT_WITH_KNOWN_VALUES_MS)]);
  await fonts;
  configureTheme();
}

let preparing: Promise<void> | undefined;

/** Resolves when the theme is built: with new remote values, or with cached ones after the time limit. */
export const prepareTheme = () => (preparing ??= prepare());
