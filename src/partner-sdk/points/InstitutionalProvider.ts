import { useCallback, useState } from 'react';

import type { AffiliatePartner } from '../content/affiliates';
import { type AffiliateCatalogue, affiliatesOf } from '../content/affiliates';
import { createProvider } from '../providers/createProvider';
import { apiClient } from '../services/clients';
import { useFetch } from '../services/useFetch';
import type { BusinessDocument, TillDocument } from './documents';

interface JoinDocument {
  readonly junteOrby?: { readonly partners?: { readonly title?: string; readonly subTitle?: string } };
}

/** A document that the programme's business edits. Kept as long as the programme is open. */
function useDocument<T>(key: string) {
  const [document, setDocument] = useState<T>();
  const load = useCallback(async () => {
    try {
      const { data } = await apiClient.get<T | undefined>(`content/${key}`);
      if (data) setDocument(data);
    } catch {
      // The pages have texts of their own.
    }
  }, [key]);
  return [document, load] as const;
}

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

/** The partners' online stores, asked for by each page that shows them. */
export const useAffiliates = () => useFetch(fetchAffiliates);
