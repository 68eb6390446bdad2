/*
 * Supplies the wording for the card benefits page, partly as fragments that are joined on screen.
 */
import type { Texts } from '../../Texts';

/**
 * The product and tag texts start with a space so they can follow a highlighted label, as in '10%
 * OFF' + ' em Vinhos e Espumantes…'. 'benefits:points' ends in a newline, which puts whatever is
 * appended to it on the next line.
 */
export const benefitsCommon = {
  'benefits:page:title': 'Benefícios',
  'benefits:subtitle:without-miles': 'Descontos e benefícios para você',
  'benefits:subtitle:with-miles': 'Milhas e descontos para você em um único cartão',
  'benefits:discount-ten-percent': '10% OFF',
  'benefits:discount-twenty-percent': '20% OFF',
  'benefits:discount-products:first':
    ' em Vinhos e Espumantes, Cervejas Especiais, Queijos e Marcas Próprias (Lumbra, Vornel e Selvo)',
  'benefits:discount-products-second': ' em toda linha Lumbra  nas lojas ou site/app Clube Kelmar',
  'benefits:discount-products-third': ' em toda feira, peixaria e sobremesas congeladas no site/app Clube Kelmar',
  'benefits:tag:text-spotlight': 'Tag Vezi',
  'benefits:tag:text': ' a sua tag de passagem automática livre de mensalidade.',
  'benefits:points': 'Programa de pontos:\n',
  'benefits:current-rules': 'consulte as regras vigentes',
} satisfies Texts;
