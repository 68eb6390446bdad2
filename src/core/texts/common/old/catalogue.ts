/*
 * Supplies catalogue wording for search, filters, product cards and the quantity counter.
 */
import type { Texts } from '../../Texts';

/**
 * The two clearing labels differ in scope: one is for the filters, the other for the search input.
 * {{inmetroCode}} takes the bare code because the 'OCP.: ' label is in the text.
 */
export const catalogueOldTexts = {
  'actionbuttonsection:offer': 'Ofertas',
  'cartscreen:reactivate:product': 'ADICIONAR NOVAMENTE',
  'common:out-of-stock': 'Sem Estoque',
  'filter:text:sort:desc-sold': 'Zure vendidos',
  'modalfilter:cleanfilter:text': 'LIMPAR FILTROS',
  'productcard:deleted': 'Produto Excluído',
  'search:inputsection:clear-input': 'LIMPAR',
  'search:inputsection:placeholder': 'Pesquisar...',
  'store-product-detail:product-inmetro-code': 'OCP.: {{inmetroCode}}',
  'counter:add': 'Adicionar',
  'counter:remove': 'Retirar',
} satisfies Texts;
