/*
 * Loads the texts and stores behind the pages about earning points. Three documents live in the
 * provider's state, so pages share them, and each is fetched only when its getter is called. The
 * stores go through useFetch instead, where a failed request reaches the caller rather than being
 * swallowed.
 */
import { useCallback, useState } from 'react';

import type { AffiliatePartner } from '../content/affiliates';
import { type AffiliateCatalogue, affiliatesOf } from '../content/affiliates';
import { createProvider } from '../providers/createProvider';
import { apiClient } from '../services/clients';
import { useFetch } from '../services/useFetch';
import { pruneNulls } from '../utils/pruneNulls';
import type { BusinessDocument, TillDocument } from './documents';

interface JoinDocument {
  readonly junteOrby?: { readonly partners?: { readonly title?: string; readonly subTitle?: string } };
}

/** Loads a document that the programme's editors maintain. It is kept until the programme closes. */
function useDocument<T>(key: string) {
  const [document, setDocument] = useState<T>();
  // Keeps its identity while the key stays the same, so pages can name it among an effect's
  // dependencies without loading again on each render.
  const load = useCallback(async () => {
    try {
      const { data } = await apiClient.get<T | undefined>(`content/${key}`);
      // An empty answer leaves the earlier document in place, as a failed request does.
      if (data) setDocument(pruneNulls(data));
    } catch {
      // The pages have default texts.
    }
  }, [key]);
  return [document, load] as const;
}

/**
 * The path has no member number, so the list can load without one.
 */
const fetchAffiliates = async (): Promise<readonly AffiliatePartner[]> =>
  affiliatesOf((await apiClient.get<AffiliateCatalogue | undefined>('content/cat_parceiros')).data);

export const [InstitutionalProvider, useInsitutional] = createProvider(() => {
  const [institutionalJoin, getInstitutionalJoin] = useDocument<JoinDocument>('Junte-Orby');
  const [institutionalPDV, getInstitutionalPDV] = useDocument<TillDocument>('OrbynoCaixa');
  const [institutionalOrby2business, getInstitutionalOrby2business] =
    useDocument<BusinessDocument>('app-orby-para-empresas');
  return {
    institutionalJoin,
    getInstitutionalJoin,
    institutionalPDV,
    getInstitutionalPDV,
    institutionalOrby2business,
    getInstitutionalOrby2business,
  };
});

/** Loads the partners' online stores for the page that calls it. */
export const useAffiliates = () => useFetch(fetchAffiliates);
