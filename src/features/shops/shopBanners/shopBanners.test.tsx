import settings from '#settings';
import { ecomCore } from '@/core/shop';
import { setCurrentEcom } from '@/core/shop/actions';
import { fetchAdegaHighlightBanners, fetchCozivoBanners, fetchSameHourBanners } from '@/core/shop/requests';
import { cart } from '@/features/checkout/cart';
import { SELECT_SUCCESS } from '@/features/checkout/cart/actions';
import { deliveryOptions } from '@/features/checkout/deliveryOptions';
import { setDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { store } from '@/features/stores/storeFinder';

import { shopBanners } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchAdegaBlockBanners, fetchAdegaDiffsBanners } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox, [ecomCore, deliveryOptions, store, cart, shopBanners]);

test("each shop gets its own banners; a missing group doesn't affect the others", async () => {
  await app.signIn();
  app.dispatch(setDeliveryOption({ name: 'Convencional', storeId: 501 }));
  const banners = () => app.state().banners;
  app.dispatch({ type: SELECT_SUCCESS });
  await vi.waitFor(() => expect(banners().banner.length).toBeGreaterThan(2));
  expect(Object.keys(banners().banner[0]!)).toEqual([
    'id',
    'link',
    'mediaPath',
    'name',
    'alternativeText',
    'target',
    'products',
  ]);

  app.dispatch(setCurrentEcom('adega'));
  app.dispatch({ type: SELECT_SUCCESS });
  expect(sandbox.requests('carousel-home')).toHaveLength(1);
  sandbox.fail('GET /api/ecommerce/:brand/v2/products/banner/adega/adega-home/adega-bloco-esquerda-01', {
    status: 200,
    body: { content: [] },
  });
  app.dispatch(fetchAdegaHighlightBanners());
  app.dispatch(fetchAdegaBlockBanners());
  app.dispatch(fetchAdegaDiffsBanners());
  await vi.waitFor(() => expect(banners().highlightBanners.length).toBeGreaterThan(0));
  await vi.waitFor(() => expect(banners().blockBanners).toHaveLength(1));
  await vi.waitFor(() => expect(banners().diffsBanners.length).toBeGreaterThan(0));

  sandbox.fail(`GET /api/ecommerce/:brand/catalog-banner/${settings.SAME_HOUR_SUPER_BANNER_GROUP_ID}/`);
  app.dispatch(fetchSameHourBanners());
  await vi.waitFor(() => expect(banners().slideBanners.length).toBeGreaterThan(0));
  expect(banners().superBanners).toEqual([]);
  app.dispatch(fetchCozivoBanners());
  expect(banners().slideBanners).toEqual([]);
  await vi.waitFor(() => expect(banners().superBanners[0]).toMatchObject({ url: expect.stringContaining('http') }));
});
