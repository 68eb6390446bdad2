import { useCallback, useRef, useState } from 'react';

import { apiClient } from '../services/clients';
import { getFingerprint } from '../services/fingerprint';
import { MemberLeft } from '../services/member';
import { navigationRef, resetTo, getCurrentVisit } from '../services/navigation';
import { buildPartnerOptions } from './buildPartnerOptions';
import { createProvider } from './createProvider';
import type { PartnerOffer, PrizeRecord } from './prizeRecord';

async function requestPrize(id: string) {
  const { data } = await apiClient.get<PrizeRecord | undefined>(`product/detail/${encodeURIComponent(id)}`);
  if (!data?.displayName) throw new Error('no prize');
  return data;
}

const noOffers: readonly PartnerOffer[] = [];

/** The opened prize, which the exchange continues with. */
export const [ProductDetailProvider, useProductDetail] = createProvider(() => {
  const [productDetail, setProductDetail] = useState<PrizeRecord>({});
  /** The prize's offers, grouped by partner. */
  const [productDetailFormated, setProductDetailFormatted] = useState(noOffers);
  const [loading, setLoading] = useState(false);
  /** Id of the prize that is shown or loading. */
  const [productId, setProductId] = useState('');
  /** The latest request. */
  const asked = useRef({ id: '' });

  /** Resolves before the prize has loaded; `loading` tells when it has. */
  const getProductDetail = useCallback(async (id: string, skuRepositoryId = '') => {
    const visit = getCurrentVisit();
    if (asked.current.id !== id) {
      setProductDetail({});
      setProductDetailFormatted(noOffers);
    }
    const request = { id };
    asked.current = request;
    setProductId(id);
    setLoading(true);
    const load = async () => {
      try {
        const data = await requestPrize(id);
        // Another prize has been opened meanwhile, or this one again.
        if (asked.current !== request) return;
        setProductDetail(data);
        setProductDetailFormatted(buildPartnerOptions(data, skuRepositoryId));
      } catch (error) {
        if (asked.current !== request || visit.hasEnded()) return;
        // The member may have left the prize, even for an exchange that is running now.
        const isShown = navigationRef.getCurrentRoute()?.name === 'ProductDetail';
        if (isShown && !(error instanceof MemberLeft)) {
          visit.navigate('ErrorStatus', { redirect: () => resetTo('Home') });
        }
      }
      setLoading(false);
    };
    void load();
    // The exchange sends the fingerprint; without one the fraud check asks for a code.
    await getFingerprint().catch(() => {});
  }, []);

  /** Loads the current offers of the prize. Resolves to undefined if that fails. */
  const refreshProductDetail = useCallback(async () => {
    const { id } = asked.current;
    try {
      const data = await requestPrize(id);
      if (asked.current.id === id) setProductDetail(data);
      return data;
    } catch {
      return undefined;
    }
  }, []);

  return {
    productId,
    productDetail,
    productDetailFormated,
    loading,
    getProductDetail,
    refreshProductDetail,
    setProductDetail,
    setProductDetailFormatted,
  };
});
