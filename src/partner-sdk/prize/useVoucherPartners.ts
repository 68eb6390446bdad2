import { useCallback, useRef, useState } from 'react';

import { useParams } from '../providers/ParamsProvider';
import { apiClient } from '../services/clients';
import { pruneNulls } from '../utils/pruneNulls';

/** Shopping vouchers of one partner, as a prize with one SKU for each value. */
export interface VoucherPartner {
  readonly id: string;
  readonly displayName: string;
  readonly brand?: string;
  readonly childSKUs?: readonly { readonly partnerImgUrl?: string; readonly orby_seller?: string }[];
}

interface PartnersResponse {
  readonly items?: readonly VoucherPartner[];
  readonly totalResults?: number;
}

const PAGE_SIZE = 10;

/** Partners that offer shopping vouchers, loaded page by page. */
export function useVoucherPartners() {
  const { partner } = useParams();
  const [partners, setPartners] = useState<readonly VoucherPartner[]>([]);
  const [state, setState] = useState<'loading' | 'failed' | 'ready'>('loading');
  const progress = useRef({ page: 0, isEnded: false, isAsking: false });

  /** Loads the next page, or repeats a failed one. Does nothing after the last page. */
  const loadMore = useCallback(async () => {
    const now = progress.current;
    if (now.isAsking || now.isEnded) return;
    now.isAsking = true;
    setState('loading');
    const query = `categoryId=${partner.toLowerCase()}-gift-cards&limit=${PAGE_SIZE}&offset=${now.page * PAGE_SIZE}`;
    try {
      const { data } = await apiClient.get<PartnersResponse | undefined>(`products?${query}`);
      if (!data) throw new Error('no page');
      const { items = [], totalResults = 0 } = pruneNulls(data);
      now.page++;
      now.isEnded = items.length === 0 || now.page * PAGE_SIZE >= totalResults;
      setPartners((before) => [...before, ...items]);
      setState('ready');
    } catch {
      setState('failed');
    }
    now.isAsking = false;
  }, [partner]);

  return { partners, state, loadMore };
}
