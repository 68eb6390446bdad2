/*
 * Derives from a route the page name and page type that Adobe receives. The name is built in two
 * steps: a suffix taken from the route's params is appended first, then the app product prefix is
 * removed. The type is looked up by the raw route name, prefix included, so the params have no
 * influence on it.
 */
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVPageTypeEnum } from '@/core/enums/ZOVPageTypeEnum';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { formatSlug, toKebabCase } from '@/utils/texts';

import type { RouteRecord } from '../EventData';

const { SCREEN } = ECOM_STACK;

interface PageParams {
  readonly categoryLink?: string;
  readonly sku?: unknown;
  readonly name?: string;
  readonly category?: unknown;
  readonly description?: string;
}

/** Suffix of the page name for routes whose name depends on their content. */
const contentOf: Readonly<Record<string, (params: PageParams) => string>> = {
  // The leading slash supplies the colon that the other entries write themselves: "/Bebidas/Vinhos
  // Finos" splits into "", "Bebidas" and "Vinhos Finos", which gives ":bebidas:vinhos-finos".
  [SCREEN.PRODUCTS_LIST]: ({ categoryLink }) => (categoryLink ?? '').split('/').map(toKebabCase).join(':'),
  [SCREEN.PRODUCT_DETAIL]: ({ sku, name }) => `:${String(sku)}:${toKebabCase(name)}`,
  [SCREEN.PRODUCT_SPECIAL]: ({ category }) => `:${String(category)}`,
  [SCREEN.GUIDED_PURCHASE_DETAIL]: ({ description }) => `:${toKebabCase(formatSlug(description))}`,
};

/**
 * Routes without an entry in `contentOf` keep their plain name.
 */
export const buildDynamicRouteName = ({ name, params = {} }: RouteRecord) => name + (contentOf[name]?.(params) ?? '');

const escapeForRegExp = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, String.raw`\$&`);
/**
 * Matches in any letter case and at any position, not just at the start of the name.
 */
const productPrefixes = new RegExp(
  [ZOVAppProductEnum.FIDELITY, ZOVAppProductEnum.ECOM].map((product) => `${escapeForRegExp(product)} - `).join('|'),
  'gi',
);

export const cleanRouteName = (name: string) => name.replace(productPrefixes, '');

export const pageName = (route: RouteRecord) => cleanRouteName(buildDynamicRouteName(route));

const pageTypes: Readonly<Record<string, string>> = {
  [SCREEN.HOME]: 'início',
  [SCREEN.DELIVERY]: 'porteira',
  [SCREEN.MY_ADDRESSES]: 'porteira',
  [SCREEN.ADD_EDIT_ADDRESS]: 'porteira',
  [SCREEN.SEARCH]: 'busca',
  [SCREEN.RESULT]: 'busca',
  [SCREEN.CATEGORY_DETAIL]: 'categoria',
  [SCREEN.PRODUCTS_LIST]: 'categoria',
  [SCREEN.MY_DISCOUNT_LIST]: 'meu-desconto',
  [SCREEN.GUIDED_PURCHASE]: 'minhas-ofertas',
  [SCREEN.GUIDED_PURCHASE_DETAIL]: 'minhas-ofertas',
  [SCREEN.PRODUCT_DETAIL]: 'pdp',
  [SCREEN.PRODUCT_SPECIAL]: 'especial',
  [SCREEN.ALREADY_BOUGHT]: 'product-finder',
  [SCREEN.ORDER_TRACKING]: 'início',
  [SCREEN.MY_ORDERS]: 'início',
};

/**
 * The auth check comes first and needs only a part of the name to match. A route found by neither
 * check has the type null.
 */
export const pageType = ({ name }: RouteRecord) =>
  name.includes(ZOVPageTypeEnum.auth) ? ZOVPageTypeEnum.auth : (pageTypes[name] ?? null);
