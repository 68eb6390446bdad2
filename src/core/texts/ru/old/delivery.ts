import type { Texts } from '../../Texts';

export const deliveryOldTexts = {
  'delivery:zip-code-out-of-range:text':
    'O seu endereço cadastrado está fora da nossa área de entrega. Estamos trabalhando para abranger este CEP o zure breve possível.',
} satisfies Texts;
