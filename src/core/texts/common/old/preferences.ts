import type { Texts } from '../../Texts';

export const preferencesOldTexts = {
  'fidelity:preferences:feedback:error': 'Ocorreu um erro ao atualizar as suas preferências.',
  'fidelity:preferences:feedback:success': 'Suas preferências foram salvas.',
  'fidelity:preferences:info:cpf': 'Disponível somente nos estados que fazem parte do programa Nota Fiscal Eletrônica',
  'fidelity:preferences:info:donate':
    'Valor de doação limitado à R$ 1,00 e somente para pagamento em dinheiro.\n\nNas lojas participantes, o total da sua compra sobe para o próximo real: R$\u00A05,89 vira R$\u00A06,00. A diferença vai para organizações sociais de educação e alimentação saudável.\n\nConheça os projetos no site do movimento.',
  'fidelity:preferences:info:nf':
    'Em breve disponível em todas as lojas!\n\nO cupom digital vale para compras identificadas nas lojas físicas ou na entrega expressa das lojas habilitadas. Você o encontra em Cupom Fiscal, no menu principal.',
  'fidelity:preferences:info:title': 'Informação',
  'fidelity:preferences:title': 'Minhas preferências',
  'preferences:answer:no': 'NÃO',
  'preferences:answer:yes': 'SIM',
  'preferences:club-text': 'Identifique-se no caixa digitando seu CPF.',
  'preferences:consult-stores': 'Consultar lista de lojas habilitadas',
  'preferences:eco-bag-text': 'Faça sua próxima compra usando sacola reciclável!',
  'preferences:eco-bag-title': 'Reutilizar #pramudar',
  'preferences:happy-plannet-text': 'Agora seu cupom fiscal é digital aqui no App!',
  'preferences:happy-plannet-title': 'Planeta Feliz',
  'preferences:info:1': 'Quer agilidade na hora do pagamento?',
  'preferences:info:2': 'Defina abaixo suas preferências e economize tempo ao passar no caixa!',
  'preferences:info:3': 'Suas preferências podem ser alteradas a qualquer momento.',
  'preferences:question:cpf': 'Deseja CPF na nota?',
  'preferences:question:donate': 'Deseja doar seu troco para projetos sociais de educação e alimentação saudável?',
  'preferences:question:mobile': 'Costuma realizar recarga de celular?',
  'preferences:question:print': 'Deseja receber o cupom fiscal impresso no caixa?',
  'preferences:save': 'SALVAR ALTERAÇÕES',
} satisfies Texts;
