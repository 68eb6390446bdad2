import settings from '#settings';

/** Writes the scripts that set cookies inside web pages. */
export class CookiesService {
  constructor() {
    throw new Error("CookiesService can't be instantiate.");
  }

  /** The value must be encoded already; the lifetime is in seconds. */
  static setCookie(name: string, value: string, expires: number, path = '/') {
    const end = new Date(Date.now() + expires * 1000).toUTCString();
    return `document.cookie = "${name}=${value}; path=${path}; expires=${end}"`;
  }

  /** The script does nothing on pages that are not the brand's own: their cookies must not get a customer's session. */
  static onBrandPages(script: string) {
    return `if (location.origin === ${JSON.stringify(new URL(settings.URL_ORIGIN).origin)}) {\n${script}\n}`;
  }
}
