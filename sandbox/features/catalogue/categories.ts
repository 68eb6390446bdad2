/*
 * Answers the category menu of a department and the product list behind a category or shelf link.
 * Both routes read the same tree of categories and shelves, and links are resolved by comparing
 * paths.
 */
import type { Department } from '../../data/departments.ts';
import { listPage, shelfMenu } from '../../productLists.ts';
import { content, type Feature } from '../../routes.ts';

const missing = { status: 404, body: { message: 'category.notFound' } };

/** The categories of each shop and their products. */
export const categories: Feature = ({ products }) => {
  // An unknown department gives an empty list, so the menu is empty and a link ends in the 404
  // answer.
  const of = (department = '') => products.departments[department as Department] ?? [];

  return {
    'GET /api/ecommerce/:brand/v3/products/categories/:department': ({ params, query }) =>
      content(
        of(params.department).map(({ id, name, path, picture, shelves }) => ({
          id,
          name,
          link: path,
          uiLink: path,
          icon: `/produtos/${picture}.svg`,
          subCategory:
            query.get('showSub') === 'true'
              ? shelves.map((shelf) => ({ id: shelf.id, name: shelf.name, link: shelf.path, uiLink: shelf.path }))
              : [],
        })),
      ),
    'GET /api/ecommerce/:brand/categoria/:department/*': ({ params, query }) => {
      // The website's own links begin with "/secoes".
      const path = `/${params['*']}`.replace(/^\/secoes(?=\/)/, '').replace(/\/$/, '');
      // The cleaned path has neither prefix nor final slash: "secoes/bebidas/" is looked up as
      // "/bebidas".
      for (const category of of(params.department)) {
        const shelf = category.shelves.find((one) => one.path === path);
        if (!shelf && category.path !== path) continue;
        // A category has no product list of its own here, so its shelves are joined in their
        // order.
        const goods = shelf ? shelf.products : category.shelves.flatMap((one) => one.products);
        return listPage(products, goods, query, {
          path: shelf ? [category, shelf] : [category],
          menu: shelfMenu(products, category, query, shelf),
        });
      }
      return missing;
    },
  };
};
