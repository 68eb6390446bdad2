/*
 * Lists the discounted products of three departments and the best sellers of one. Every list
 * starts from the department's shelves and leaves the rest of the query to `listPage`.
 */
import type { Department } from '../../data/departments.ts';
import { listPage } from '../../productLists.ts';
import type { Product } from '../../products.ts';
import { type Call, type Feature } from '../../routes.ts';
import { soldUnits } from '../../search.ts';

/**
 * One qualifying offer is enough, whichever seller makes it.
 */
const isOnOffer = ({ offers }: Product) => offers.some(({ promotion, wholesale }) => promotion || wholesale.length > 0);

/** Offers and best sellers. */
export const offers: Feature = ({ products }) => {
  const of = (department: Department) =>
    products.departments[department].flatMap(({ shelves }) => shelves).flatMap((shelf) => shelf.products);
  const onOffer =
    (department: Department) =>
    ({ query }: Call) =>
      listPage(products, of(department).filter(isOnOffer), query);

  return {
    'GET /api/ecommerce/:brand/products/list/ofertas': onOffer('ecom'),
    'GET /api/ecommerce/:brand/categoria/samehour/aplicativo/promocoes': onOffer('samehour'),
    'GET /api/ecommerce/:brand/categoria/cozivo/botoes-app/ofertas': onOffer('cozivo'),
    'GET /api/ecommerce/:brand/categoria/samehour/aplicativo/zure-vendidos': ({ query }) => {
      // Sorting a copy keeps shelf order among equal sales. The cut to 24 comes before `listPage`,
      // so the query works on those 24 only.
      const best = of('samehour').toSorted((a, b) => soldUnits(b) - soldUnits(a));
      return listPage(products, best.slice(0, 24), query);
    },
  };
};
