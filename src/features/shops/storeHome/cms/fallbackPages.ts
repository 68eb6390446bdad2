/*
 * Builds one fixed layout per shop, with every component in a section of its own, so the sections
 * follow the order of the arguments.
 */
import type { CmsPage } from './CmsPage';

const pageOf = (...components: readonly string[]): CmsPage => ({
  id: 'fallback',
  structure: {
    attributes: { theme: 'default', blocktype: 'page' },
    content: components.map((component) => ({ blocktype: 'section', content: [{ component }] })),
  },
});

/** Layouts for when the back-end sends no page. */
export const fallbackPages = {
  ecom: pageOf('actionButton', 'guidedPurchase', 'categoryCards', 'subcategoryList'),
  adega: pageOf('actionButton', 'productSampleSection', 'productsSection'),
};
