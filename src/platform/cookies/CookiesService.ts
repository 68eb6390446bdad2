import settings from '#settings';

/** Builds scripts that set cookies in web pages. */
export class CookiesService {
  constructor() {
    throw new Error("CookiesService can't be instantiate.");
  }

  /** `value` must already be encoded; `expires` is the lifetime in seconds. */
  static setCookie(name: string, value: string, expires: number, path = '/') {
    const end = new Date(Date.now() + expires * 1000).toUTCString();
    return `document.cookie = "${name}=${value}; path=${path}; expires=${end}"`;
  }

  /** Restricts a script to the brand's own pages: other pages must not receive the customer's session cookies. */
  static onBrandPages(script: string) {
    return `if (location.origin === ${JSON.stringify(new URL(settings.URL_ORIGIN).origin)}) {\n${script}\n}`;
  }
}
