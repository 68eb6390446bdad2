import { useCallback, useRef, useState } from 'react';

import { apiClient } from '../services/clients';
import { knownFingerprint } from '../services/fingerprint';
import { MemberLeft } from '../services/member';
import { resetTo, getCurrentVisit } from '../services/navigation';
import { buildPartnerOptions } from './buildPartnerOptions';
import { createProvider } from './createProvider';
import type { PartnerOffer, PrizeRecord } from './prizeRecord';

async function requestPrize(id: string) {
  const { data } = await apiClient.get<PrizeRecord | undefined>(`product/detail/${encodeURIComponent(id)}`);
  if (!data) throw new Error('no prize');
  return data;
}

const noOffers: readonly PartnerOffer[] = [];

/** The prize that is shown, which the exchange goes on with. */
export const [ProductDetailProvider, useProductDetail] = createProvider(() => {
  const [productDetail, setProductDetail] = useState<PrizeRecord>({});
  /** Its offers by partner. */
  const [productDetailFormated, setProductDetailFormatted] = useState(noOffers);
  const [loading, setLoading] = useState(false);
  /** Whose detail this is, or will be. */
  const [productId, setProductId] = useState('');
  const asked = useRef('');

  /** Ends before the answer comes: `loading` tells. */
  const getProductDetail = useCallback(async (id: string, skuRepositoryId = '') => {
    const visit = getCurrentVisit();
    if (asked.current !== id) {
      setProductDetail({});
      setProductDetailFormatted(noOffers);
    }
    asked.current = id;
    setProductId(id);
    setLoading(true);
    const load = async () => {
      try {
        const data = await requestPrize(id);
        // Another prize has been opened since.
        if (asked.current !== id) return;
        setProductDetail(data);
        setProductDetailFormatted(buildPartnerOptions(data, skuRepositoryId));
      } catch (error) {
        if (asked.current !== id) return;
        if (!(error instanceof MemberLeft)) visit.navigate('ErrorStatus', { redirect: () => resetTo('Home') });
      }
      setLoading(false);
    };
    void load();
    // The exchange sends it along; without one it asks for a code.
    await knownFingerprint().catch(() => {});
  }, []);

  /** Gives the prize as it is offered now; nothing when that can't be told. */
  const refreshProductDetail = useCallback(async () => {
    const id = asked.current;
    try {
      const data = await requestPrize(id);
      if (asked.current === id) setProductDetail(data);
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
