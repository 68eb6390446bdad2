import { Platform } from 'react-native';

import settings from '#settings';
import { openOutside } from '@/platform/linking/openOutside';

import type { RouteName } from '../navigation/routeNames';
import { navigate, replace } from '../services/navigation';
import { contentPage as pages } from '../utils/content';

type Params = Readonly<Record<string, string>>;
/** Returns the route's params, or undefined if the link lacks a required one. */
type Rule = (parameter: string) => Params | undefined;

const noParams: Rule = () => ({});
const as =
  (name: string): Rule =>
  (parameter) =>
    parameter ? { [name]: parameter } : undefined;
/** Other schemes could run a script or open any app on the phone. */
const webAddress: Rule = (parameter) =>
  /^https?:\/\//i.test(parameter.trim()) ? { uri: parameter.trim() } : undefined;

const pageParams = new Map<string, Rule>([
  ['Home', noParams],
  ['Catalog', noParams],
  ['Login', noParams],
  ['ProductDetail', as('id')],
  ['Explore', noParams],
  ['Search', as('rootCategory')],
  ['JoinOrby', noParams],
  ['PartnerDetail', noParams],
  ['Extract', noParams],
  ['P2PPresentation', noParams],
  ['MGM', noParams],
  ['MyAccount', noParams],
  ['About', noParams],
  ['WhoWeAre', noParams],
  ['VoucherDetail', noParams],
  ['WebView', webAddress],
  ['Link', webAddress],
  ['ManualProductRecommendation', as('contentId')],
  ['Profile', noParams],
  ['MyExchanges', noParams],
  ['PromotionalCategory', as('contentId')],
  ['CampaignCategory', as('categoryId')],
]);

const forMembers = new Set(['Extract', 'P2PPresentation', 'MGM', 'MyAccount', 'About', 'WhoWeAre', 'MyExchanges']);

function read(link: unknown) {
  const [name = '', parameter = ''] = String(link).split('::');
  // Links can't name a voucher, so this one opens the list.
  return {
    route: name === 'VoucherDetail' ? 'MyExchanges' : name,
    parameter,
    params: pageParams.get(name)?.(parameter),
  };
}

/** Android's web view lets every page use the camera if the app may, so pages of other sites open in the browser. */
const opensInBrowser = (route: string, { uri = '' }: Params) =>
  route === 'Link' ||
  (route === 'WebView' && Platform.OS === 'android' && !uri.startsWith(`${settings.URL_ORBY_SITE}/`));

interface Source {
  /** Title of the page that opens. */
  readonly title?: string | undefined;
  readonly isLogged: boolean;
  /** Kind of page that contains the link. */
  readonly contentPage?: string | undefined;
}

/** Opens links of content pages: a route name, "::" and the route's parameter. Ignores unknown links. */
export const Redirect = {
  isValidRoute: (link: unknown) => !!read(link).params,

  to(link: unknown, { title, isLogged, contentPage }: Source) {
    const { route, parameter, params } = read(link);
    if (!params) {
      if (route === 'SearchExpression') navigate('Search', { searchTerm: parameter, setDidSearch: true });
    } else if (opensInBrowser(route, params)) void openOutside(params.uri!);
    else if (!isLogged && forMembers.has(route)) navigate('Welcome');
    else {
      const open = route === 'Search' && contentPage === pages.NOT_FOUND_EXPLORE ? replace : navigate;
      open(route as RouteName, { ...params, titlePage: title } as never);
    }
  },
};
