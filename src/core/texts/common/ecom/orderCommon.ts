/*
 * Holds the texts shown when an order can't be completed, with separate ones for an expired PIX
 * payment and for a PIX key that couldn't be generated.
 */
import type { Texts } from '../../Texts';

/**
 * The numbered descriptions are pieces of one message, with the order number in the second. That
 * piece carries the spaces on both sides, so joining them gives "seu pedido n.º123 seja
 * concluído"; trimming it would run the words together.
 */
export const orderCommon = {
  'order:default-screen-title': 'Conclusão',
  'order:error:default:title': 'Não conseguimos concluir o pedido!',
  'order:error:default:description':
    'Houve um problema durante a conclusão do pedido. Mas não tem problema, você pode realizar o seu pedido novamente.',
  'order:error:payment:pix:payment-expired:title': 'O prazo para pagamento expirou!',
  'order:error:payment:pix:payment-expired:description-1':
    'O período para realizar o pagamento com PIX esgotou. Infelizmente tivemos que cancelar o seu pedido',
  'order:error:payment:pix:payment-expired:description-2': ' n.º{{orderNumber}}. ',
  'order:error:payment:pix:payment-expired:description-3':
    'Mas não tem problema, você pode realizar o seu pedido novamente.',
  'order:error:payment:pix:secret-not-generated:title': 'Não conseguimos gerar outra chave PIX! :(',
  'order:error:payment:pix:secret-not-generated:description-1': 'Sentimos muito por isso! Para garantir que seu pedido',
  'order:error:payment:pix:secret-not-generated:description-2': ' n.º{{orderNumber}} ',
  'order:error:payment:pix:secret-not-generated:description-3': 'seja concluído, tente refazer o pedido.',
} satisfies Texts;
