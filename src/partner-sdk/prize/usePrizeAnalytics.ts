/*
 * Sends analytics events for a prize page. Effects report the screen, the shown partner and each
 * new choice on their own, while the returned functions are called on presses and views. All read
 * the offer, SKU and values made by `usePrizeChoice`.
 */
import { useEffect, useEffectEvent } from 'react';

import settings from '#settings';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import type { PrizeRecord } from '../providers/prizeRecord';
import { skuPrice } from '../utils/skuPrice';
import type { PrizeChoice } from './usePrizeChoice';

/** Reports views of the prize, and returns functions that report presses. */
export function usePrizeAnalytics(prize: PrizeRecord, { offer, sku, values }: PrizeChoice) {
  const { trackScreenView, trackLogEvent, trackLogExtraEvent, trackAdjustEvent, analyticsRDEvent, sanitize } =
    useAnalytics();
  const { displayName } = prize;

  useEffect(() => trackAdjustEvent(settings.ORBY_PRIZE_EVENT), [trackAdjustEvent]);
  useEffect(() => {
    // The name is missing until the prize has loaded, so the view is reported once it is known.
    if (displayName) trackScreenView('page-view', `pdp-produto/${displayName}`);
  }, [displayName, trackScreenView]);

  const itemOf = (list: string) => ({
    item_id: sku?.repositoryId,
    item_name: displayName,
    item_category: prize.parentCategory?.repositoryId,
    item_brand: prize.brand,
    dimension3: prize.parentCategoryIdPath?.replace('>', '|'),
    dimension4: sku && sku.available !== false ? 'sim' : 'nao',
    item_list_name: list,
  });

  // An effect event sees the latest SKU and prize without being a dependency, so a new voltage of
  // the same partner doesn't send this again.
  const reportOffer = useEffectEvent(() => {
    if (!sku?.seller) return;
    analyticsRDEvent('view_item', {
      screenName: `/orby/premio/${sku.seller}/${sku.repositoryId}`,
      items: [itemOf('detalhes do produto')],
    });
  });
  const partnerId = offer?.partnerId;
  useEffect(() => reportOffer(), [partnerId]);

  const reportChoice = useEffectEvent(() => {
    if (!sku) return;
    trackLogExtraEvent('view_item', {
      value: undefined,
      metric1: undefined,
      currency: 'BRL',
      items: [
        {
          item_category: 'produto',
          item_name: sanitize(sku.displayName ?? ''),
          item_id: sku.repositoryId,
          price: skuPrice(sku),
        },
      ],
    });
  });
  // Relies on `values` being memoised in `usePrizeChoice`; a new object on each render would
  // repeat the event.
  useEffect(() => reportChoice(), [partnerId, values]);

  return {
    reportClick: (kind: 'botao' | 'link', label: string) =>
      trackLogEvent(sku?.displayName ?? '', `clique:${kind}`, label),
    reportView: (name: string) => trackScreenView('page-view', name),
    reportRedemption: () =>
      analyticsRDEvent('add_to_cart', { screenName: '/orby/carrinho', items: [itemOf('adicionar no carrinho')] }),
  };
}
