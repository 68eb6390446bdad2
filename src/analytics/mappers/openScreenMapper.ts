import { removeEmptyFields, selectFields } from '@/utils/objects';

import type { TrackedProduct } from '../EventData';
import { mapBannersPropAnalytics } from './banners';
import { mapSearchResultProducts } from './products';

/** Route names start with the app product, such as "Ecommerce RU - ecommerce:home". */
export const getAppProductType = (name: string) => name.split(' - ', 1)[0];

interface Values {
  readonly screenName?: string;
  readonly storeId?: unknown;
  readonly showcaseType?: unknown;
  readonly showcaseName?: unknown;
  readonly bannerName?: unknown;
  readonly bannerId?: unknown;
  readonly previousScreenName?: unknown;
  readonly categoryWithoutProducts?: unknown;
  readonly bannersList?: readonly Readonly<Record<string, unknown>>[];
  readonly searchResult?: readonly TrackedProduct[];
  readonly totalProductsSearched?: number;
  readonly [field: string]: unknown;
}

/**
 * Maps a screen view to the fields that are sent. Fields of the same name in `values` take precedence. Drops empty
 * fields and those that `selection` excludes.
 */
export function openScreenMapper(values: Values, selection?: Parameters<typeof selectFields>[1]) {
  const { screenName, bannersList, searchResult, totalProductsSearched } = values;
  return selectFields(
    removeEmptyFields({
      nome_tela: screenName,
      app_origin: screenName && getAppProductType(screenName),
      loja_id: values.storeId,
      tipo_vitrine: values.showcaseType,
      nome_banner: values.bannerName,
      id_banner: values.bannerId,
      nome_vitrine: values.showcaseName,
      nome_tela_anterior: values.previousScreenName,
      busca_vazia: values.categoryWithoutProducts,
      nome_banner_carrossel: bannersList && mapBannersPropAnalytics(bannersList, 'name'),
      id_banner_carrossel: bannersList && mapBannersPropAnalytics(bannersList, 'id'),
      ...(searchResult?.length ? { '&&products': mapSearchResultProducts(searchResult) } : {}),
      ...(totalProductsSearched ? { quantidade_resultados_busca: String(totalProductsSearched) } : {}),
      ...values,
    }),
    selection,
  );
}
