import settings from '#settings';

export const CozivoOrdersUrlHelper = {
  /** Returns the address of the meal-kit orders page; `redirectTo` names a page below it, with "_" for "/". */
  makeURI({ queryObject = {} }: { readonly queryObject?: Readonly<Record<string, string>> } = {}) {
    const { redirectTo, ...others } = queryObject;
    const query = Object.entries(others)
      // A link without a query is parsed into one parameter without a name.
      .filter(([key]) => key && !key.startsWith('https://'))
      .map(([key, value]) => `${key}=${value}`)
      .join('&');
    const path = redirectTo ? `/${redirectTo.replaceAll('_', '/')}` : '';
    return { uri: settings.URL_WEBVIEW_COZIVO_ORDERS + path + (query && `?${query}`) };
  },
};
