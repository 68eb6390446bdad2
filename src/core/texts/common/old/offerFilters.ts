import type { Texts } from '../../Texts';

export const offerFiltersOldTexts = {
  'common:filters': 'Filtros',
  'offer-filters:accessibility:chosen': 'Filtro Selecionado',
  'offer-filters:accessibility:closed': 'Caixa de combinação contraída',
  'offer-filters:accessibility:open': 'Caixa de combinação expandida',
  'offer-filters:accessibility:select': 'Selecionar',
  'offer-filters:accessibility:selected': 'Selecionado',
} satisfies Texts;
