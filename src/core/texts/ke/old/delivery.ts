import type { Texts } from '../../Texts';

export const deliveryOldTexts = {
  'delivery:zip-code-out-of-range:text':
    'Ops! Estamos trabalhando para entregar neste endereço. Enquanto isso, você pode realizar suas compras aqui e retirá-las em nossas lojas.',
} satisfies Texts;
