/*
 * Supplies the wording for the about screen: links to policies and regulations, and an
 * introduction to the loyalty programme.
 */
import type { Texts } from '../../Texts';

/**
 * The subtitle pieces are declared as one, three, two, so assemble them by key name and not by
 * position. The first ends in a space so that the next can follow it directly. {{brand}} appears
 * in the three pieces and needs the same value in each.
 */
export const aboutOldTexts = {
  'about:links:privacy-politics': 'Política de Privacidade e Segurança',
  'about:links:program-regulation': 'Regulamento do Programa',
  'about:links:scan-and-go': 'Regulamento Dade & Ra',
  'about:links:user-terms': 'Termos de Uso',
  'about:links:virtual-menu': 'Regulamento Cardápio Virtual',
  'about:subtitle:text:one':
    'O programa {{program}} oferece benefícios especiais e exclusivos para quem é Cliente {{brand}}. ',
  'about:subtitle:text:three':
    'É importante manter o seu cadastro atualizado para receber todas as vantagens e novidades de quem é Cliente {{brand}}.',
  'about:subtitle:text:two':
    'Basta você se identificar como Cliente {{brand}}, informando o seu CPF no caixa ou no site e aproveitar!',
  'about:title': 'Sobre o {{about}}',
} satisfies Texts;
