import { content, type Feature, signedIn } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    /** Products that each customer buys: product ids by customer id, the most bought first. */
    bought: Map<string, number[]>;
  }
}

/** Products for "Já comprei". Customers with a loyalty record have shopped before. */
export const bought: Feature = (world) => {
  const usual = [1001, 3001, 5021, 1061, 5001, 5002, 3021, 7021, 1032, 8001, 3041, 5041];
  const regulars = world.accounts.customers.filter(({ account }) => account.loyalty);
  world.bought = new Map(regulars.map(({ id }) => [id, [...usual]]));

  return {
    'GET /api/ecommerce/:brand/v2/customer/products/:department/recents': signedIn(({ customer, params, query }) => {
      const { products } = world;
      const ids = (world.bought.get(customer.id) ?? []).filter((id) => products.isSoldBy(params.department, id));
      return content(ids.slice(0, Number(query.get('last')) || 10).flatMap((id) => products.byId(id)?.sku ?? []));
    }),
  };
};
