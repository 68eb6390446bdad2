/*
 * Draws two sections of the home on their own, in an app with just the shop core and the
 * categories. One test checks which links the category buttons report, the other that a banner
 * without a picture leaves nothing to see or press.
 */
import { fireEvent, screen } from '@testing-library/react';

import { ecomCore } from '@/core/shop';
import { categories } from '@/features/catalogue/categories';
import type { CategoryWithProducts } from '@/features/catalogue/categories/actions';

import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { CategoriesSection } from './CategoriesSection';
import { SuperBannerSection } from './SuperBannerSection';

const app = testApp(useSandbox(), [ecomCore, categories]);

test('a category and its subcategories open their lists, even without products on the home', () => {
  const open = vi.fn();
  // Has no products, so the buttons can't depend on them. The cast is needed because the object
  // has just some of the fields of a category.
  const cold = {
    id: 61,
    name: 'Cervejas geladas',
    uiLink: '/geladas',
    products: [],
    subCategory: [{ name: 'CERVEJAS', uiLink: '/geladas/cervejas' }],
  } as unknown as CategoryWithProducts;
  // Inherits the empty products and covers a category whose subcategories are null instead of a
  // list.
  const snacks = { ...cold, id: 63, name: 'Petiscos', uiLink: '/petiscos', subCategory: null };
  app.draw(<CategoriesSection categories={[cold, snacks]} loading={false} onCategoryPress={open} />);
  // A name given as a string must match exactly, including case, so finding "Cervejas" also proves
  // that the subcategory's "CERVEJAS" is shown in another capitalization.
  for (const name of ['Cervejas geladas', 'Cervejas', 'Petiscos'])
    fireEvent.click(screen.getByRole('button', { name }));
  expect(open.mock.calls).toEqual([['/geladas'], ['/geladas/cervejas'], ['/petiscos']]);
});

test('a large banner without a picture takes no space', () => {
  // The banner has a link but no url, which shows that a link alone doesn't make it appear.
  const { container } = app.draw(<SuperBannerSection banner={{ link: '/produto/1' }} onPressBanner={() => {}} />);
  expect(container.querySelectorAll('img, [role="button"]')).toHaveLength(0);
});
