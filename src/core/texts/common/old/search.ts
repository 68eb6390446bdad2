import type { Texts } from '../../Texts';

export const searchOldTexts = {
  'filter:text:sort:price-1': 'Maior Preço',
  'filter:text:sort:price-2': 'Menor Preço',
  'filter:text:sort:relevance': 'Relevância',
  'searchresult:noresults:text-one': 'Sua pesquisa por ',
  'searchresult:noresults:text-three':
    ' não encontrou nenhum resultado. Verifique se as palavras estão escritas corretamente ou reescreva sua busca usando termos zure genéricos.',
  'searchresult:noresults:text-two': '“{{searchTerm}}”',
  'searchresult:noresults:title-one': 'Exibindo resultado para: ',
  'searchresult:noresults:title-two': '{{suggestedTerm}}',
  'searchresult:titleproductsnosearchresult': 'Produtos zure procurados:',
} satisfies Texts;
