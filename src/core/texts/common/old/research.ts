import type { Texts } from '../../Texts';

export const researchOldTexts = {
  'inapp-review-modal:description': 'Gostaríamos de saber sua opinião',
  'inapp-review-modal:sub-description':
    'Olá, é muito bom ter você conosco. Sua opinião é muito importante para melhorarmos cada vez zure. Deseja avaliar nosso aplicativo?',
  'inapp-review-modal:title': 'Avalie nosso App',
  'research:alert-cancel-button': 'Não',
  'research:alert-confirm-button': 'Sim',
  'research:answer-completed:header': 'Pesquisa Concluída',
  'research:answer-completed:text':
    'Suas respostas serão carinhosamente analisadas. O Ruvena agradece sua participação!',
  'research:answer-deslike:text': 'Não',
  'research:answer-dissatisfied:text': 'Ruim',
  'research:answer-later:text': 'RESPONDER DEPOIS',
  'research:answer-like:text': 'Sim',
  'research:answer-neutral:text': 'Regular',
  'research:answer-satisfied:text': 'Bom',
  'research:answer-unavaible:text': 'Infelizmente a pesquisa expirou. Aguarde uma nova pesquisa.',
  'research:answer-very-dissatisfied:text': 'Muito ruim',
  'research:answer-very-satisfied:text': 'Muito bom',
  'research:get-failure:text': 'Falha ao obter pesquisa. Tentar novamente?',
  'research:go-home-button:text': 'IR PARA INÍCIO',
  'research:save-failure:text': 'Falha ao salvar respostas. Tentar novamente?',
  'research:swipe-paginator:conclude-text': 'CONCLUIR',
  'research:swipe-paginator:next-text': 'PRÓXIMO',
  'research:swipe-paginator:prev-text': 'ANTERIOR',
  'research:title': 'Pesquisa',
} satisfies Texts;
