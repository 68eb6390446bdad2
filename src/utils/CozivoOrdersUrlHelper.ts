import settings from '#settings';

export const CozivoOrdersUrlHelper = {
  /** The meal-kit orders page; `redirectTo` names a page under it, with "_" for "/". */
  makeURI({ queryObject = {} }: { readonly queryObject?: Readonly<Record<string, string>> } = {}) {
    const { redirectTo, ...others } = queryObject;
    const query = Object.entries(others)
      // A link without a query has one parameter without a name.
      .filter(([key]) => key && !key.startsWith('https://'))
      .map(([key, value]) => `${key}=${value}`)
      .join('&');
    const path = redirectTo ? `/${redirectTo.replaceAll('_', '/')}` : '';
    return { uri: settings.URL_WEBVIEW_COZIVO_ORDERS + path + (query && `?${query}`) };
  },
};
