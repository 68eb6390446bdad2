import { openOutside } from '@/platform/linking/openOutside';
import { IS_IOS } from '@/utils/platform';

interface StorePage {
  readonly appName?: string;
  readonly appStoreId: string;
  readonly appStoreLocale?: string;
  readonly playStoreId: string;
}

// These schemes would run scripts or read files in the app's context.
const UNSAFE = /^\s*(javascript|data|file|vbscript|blob|content):/i;

const storeAddress = ({ appStoreId, appStoreLocale = 'br', playStoreId }: StorePage) =>
  IS_IOS
    ? `https://apps.apple.com/${encodeURIComponent(appStoreLocale)}/app/id${encodeURIComponent(appStoreId)}`
    : `https://play.google.com/store/apps/details?id=${encodeURIComponent(playStoreId)}`;

/** Opens other apps, or their page in the app store. */
export class LinkingService {
  constructor() {
    throw new Error("LinkingService can't be instantiate.");
  }

  static async linkToApp(url: string, store: StorePage) {
    const isOpen = !UNSAFE.test(url) && (await openOutside(url).catch(() => false));
    if (!isOpen) await LinkingService.linkToStore(store);
  }

  static async linkToStore(store: StorePage) {
    await openOutside(storeAddress(store));
  }
}
