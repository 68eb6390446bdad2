import { openOutside } from '@/platform/linking/openOutside';

import { navigate, replace } from '../services/navigation';
import { contentPage as pages } from '../utils/content';

type Params = Readonly<Record<string, string>>;
/** The params of the screen, or nothing where the link lacks what that needs. */
type Rule = (parameter: string) => Params | undefined;

const alone: Rule = () => ({});
const as =
  (name: string): Rule =>
  (parameter) =>
    parameter ? { [name]: parameter } : undefined;
/** Other addresses could run a script, or open any app on the phone. */
const webAddress: Rule = (parameter) =>
  /^https?:\/\//i.test(parameter.trim()) ? { uri: parameter.trim() } : undefined;

const pageParams = new Map<string, Rule>([
  ['Home', alone],
  ['Catalog', alone],
  ['Login', alone],
  ['ProductDetail', as('id')],
  ['Explore', alone],
  ['Search', as('rootCategory')],
  ['JoinOrby', alone],
  ['PartnerDetail', alone],
  ['Extract', alone],
  ['P2PPresentation', alone],
  ['MGM', alone],
  ['MyAccount', alone],
  ['About', alone],
  ['WhoWeAre', alone],
  ['VoucherDetail', alone],
  ['WebView', webAddress],
  ['Link', webAddress],
  ['ManualProductRecommendation', as('contentId')],
  ['Profile', alone],
  ['MyExchanges', alone],
  ['PromotionalCategory', as('contentId')],
  ['CampaignCategory', as('categoryId')],
]);

const forMembers = new Set(['Extract', 'P2PPresentation', 'MGM', 'MyAccount', 'About', 'WhoWeAre', 'MyExchanges']);

function read(link: unknown) {
  const [name = '', parameter = ''] = String(link).split('::');
  // A link can't say which voucher.
  return {
    route: name === 'VoucherDetail' ? 'MyExchanges' : name,
    parameter,
    params: pageParams.get(name)?.(parameter),
  };
}

interface Source {
  /** Of the page that opens. */
  readonly title?: string | undefined;
  readonly isLogged: boolean;
  /** The kind of page that holds the link. */
  readonly contentPage?: string | undefined;
}

/** The links of pages of content: a route's name, "::" and what the route needs. Any other link does nothing. */
export const Redirect = {
  isValidRoute: (link: unknown) => !!read(link).params,

  to(link: unknown, { title, isLogged, contentPage }: Source) {
    const { route, parameter, params } = read(link);
    if (!params) {
      if (route === 'SearchExpression') navigate('Search', { searchTerm: parameter, setDidSearch: true });
    } else if (route === 'Link') void openOutside(params.uri!);
    else if (!isLogged && forMembers.has(route)) navigate('Welcome');
    else {
      const open = route === 'Search' && contentPage === pages.NOT_FOUND_EXPLORE ? replace : navigate;
      open(route, { ...params, titlePage: title });
    }
  },
};
