import type { Texts } from '../../Texts';

export const scheduledPurchaseOldTexts = {
  'ordersummary:card:freight': 'Entrega:',
  'ordersummary:card:saved': 'Você economiza:',
  'ordersummary:card:subtotal': 'Subtotal:',
  'ordersummary:cardproduct:total': 'Total:',
  'scheduled-purchase:alert:confirm': 'Confirmar',
  'scheduled-purchase:alert:text': 'Você perderá tudo que já adicionou ao carrinho.',
  'scheduled-purchase:alert:title': 'Deseja abandonar sua Compra Programada?',
  'scheduled-purchase:continue-button': 'CONTINUAR',
  'scheduled-purchase:explanation-page:button': 'EU QUERO',
  'scheduled-purchase:explanation-page:calendar-card-description':
    'Ao finalizar o pedido, escolha transformá-lo em uma Compra Programada e selecione os produtos e as quantidades que quer receber.',
  'scheduled-purchase:explanation-page:calendar-card-title': '2. Torne a sua compra programada:',
  'scheduled-purchase:explanation-page:delivery-card-description':
    'Escolha o endereço de entrega e a frequência, contada a partir da data da primeira entrega.',
  'scheduled-purchase:explanation-page:delivery-card-title': '3. Cadastre endereço e data:',
  'scheduled-purchase:explanation-page:faq-answer-1':
    'Faça uma compra online, no site ou no aplicativo. Depois de finalizar o pedido, escolha torná-lo uma Compra Programada.',
  'scheduled-purchase:explanation-page:faq-answer-2': 'Não. Você cancela quando quiser, sem pagar nada por isso.',
  'scheduled-purchase:explanation-page:faq-answer-3':
    'Sim. Crie quantas listas precisar, cada uma com seus produtos, seu endereço e sua frequência.',
  'scheduled-purchase:explanation-page:faq-answer-4':
    'Sim. Antes de cada entrega você pode incluir e excluir produtos ou mudar as quantidades.',
  'scheduled-purchase:explanation-page:faq-answer-5':
    'As mesmas da sua compra online. Você escolhe ao finalizar o pedido.',
  'scheduled-purchase:explanation-page:faq-answer-6': 'Sim. O novo endereço vale a partir da próxima entrega.',
  'scheduled-purchase:explanation-page:faq-answer-7':
    'Sim. Mude a frequência ou suspenda as entregas quando quiser, e retome quando precisar.',
  'scheduled-purchase:explanation-page:faq-question-1': 'Como faço para aderir à Compra Programada?',
  'scheduled-purchase:explanation-page:faq-question-2': 'Pago alguma taxa se cancelar?',
  'scheduled-purchase:explanation-page:faq-question-3': 'Posso ter mais de uma lista?',
  'scheduled-purchase:explanation-page:faq-question-4': 'Posso trocar os produtos da minha lista?',
  'scheduled-purchase:explanation-page:faq-question-5': 'Quais são as formas de pagamento?',
  'scheduled-purchase:explanation-page:faq-question-6': 'Posso mudar o endereço de entrega?',
  'scheduled-purchase:explanation-page:faq-question-7': 'Posso mudar a frequência ou suspender as entregas?',
  'scheduled-purchase:explanation-page:faq-title': 'Perguntas Frequentes',
  'scheduled-purchase:explanation-page:list-card-description':
    'Pronto! Agora é só receber suas compras na data combinada, sempre na recorrência que você escolheu.',
  'scheduled-purchase:explanation-page:list-card-title': '4. Receba sua Compra Programada:',
  'scheduled-purchase:explanation-page:product-card-description':
    'Escolha seus produtos, coloque no carrinho e finalize o pedido.',
  'scheduled-purchase:explanation-page:product-card-title': '1. Escolha seus produtos:',
  'scheduled-purchase:explanation-page:title': 'Como funciona',
  'scheduled-purchase:form-screen:step-1': 'Produtos',
  'scheduled-purchase:form-screen:step-2': 'Endereço',
  'scheduled-purchase:form-screen:step-3': 'Agendamento',
  'scheduled-purchase:form-screen:step-4': 'Pagamento',
  'scheduled-purchase:form-screen:step-5': 'Conclusão',
  'scheduled-purchase:name-screen:advise':
    'Você poderá editar a quantidade de itens ou excluir produtos sempre que desejar',
  'scheduled-purchase:name-screen:input-placeholder': 'Nome da Compra Programada',
  'scheduled-purchase:search-options:description':
    'Para adicionar produtos na sua Compra Programada você pode utilizar a barra de busca abaixo ou consultar seus últimos pedidos',
  'scheduled-purchase:search-options:my-orders-card': 'Meus Pedidos',
  'scheduled-purchase:search-options:search-sli-card': 'Buscar Produtos',
  'scheduled-purchase:search-options:title': 'Adicionar Produtos',
  'scheduled-purchase:title': 'Compra Programada',
  'shoplist-item-detail:add-product': 'ADICIONAR PRODUTO',
  'trackordermodal:bought': 'Já Comprei',
  'trackordermodal:checkboxtext': 'Ok, entendi. Não exibir zure este tipo de notificação.',
  'trackordermodal:explanation': 'Para acompanhar o status do seu pedido acesse a opção Já Comprei, ou clique abaixo.',
  'trackordermodal:orderstatus': 'Status do Pedido',
  'trackordermodal:title': 'Olá {{name}},',
} satisfies Texts;
