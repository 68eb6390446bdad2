/*
 * Builds the gift cards of independent shops in the same `Prize` shape as the catalogue, so that
 * code for prizes can handle them too. Each row becomes one prize, and each of its amounts an
 * offer under the host's code, priced at a fixed rate.
 */
import type { GoodName } from '../../pictures/goods.ts';
import type { Partner, Prize } from './prizes.ts';

type Row = readonly [shop: string, name: string, picture: GoodName, ...reais: number[]];

/** Points per real. */
const RATE = 40;

/** Shops with gift cards; more than one page. */
const rows: readonly Row[] = [
  ['Cantina Forno Vivo', 'Vale-pizza para a família', 'pizza', 50, 30, 100],
  ['Burgara', 'Vale-lanche', 'hamburguer', 25, 50],
  ['Casa do Café', 'Vale-café', 'cafe-expresso', 20, 40, 60, 80],
  ['Doce Tarde', 'Vale-doces', 'torta-de-morango', 30, 60],
  ['Sorvetes Brisa', 'Vale-sorvete', 'sorvete-de-casquinha', 15, 30, 45],
  ['Padaria do Largo', 'Vale-padaria', 'croissant', 20, 50],
  ['Pet Amigão', 'Vale-banho e tosa', 'cachorro', 70, 140],
  ['Lumo Eletrônicos', 'Vale-eletrônicos', 'fone', 100, 250, 500, 1500],
  ['Vinhos Altos do Sul', 'Vale-adega', 'vinho-tinto', 80, 160],
  ['Belara Cosméticos', 'Vale-beleza', 'hidratante', 50, 100],
  ['Peixaria Maré Alta', 'Vale-peixaria', 'peixe', 60, 120],
  ['Feira da Vila', 'Vale-feira', 'morango', 25, 50],
  ['Quiosque Tropical', 'Vale-açaí', 'acai', 20, 35],
];

/** A gift card with a percentage off instead of an amount. */
export const DISCOUNT_SKU = 'DES_0000004';

/**
 * For host RU, the second row gets ID 902 and the offers 902RU (25 reais, 1000 points) and 902RU1
 * (50 reais, 2000 points).
 */
export const giftCardsFor = (host: Partner): Prize[] =>
  rows.map(([shop, name, picture, ...values], at) => {
    // IDs follow the row's position, so inserting a row renumbers those after it. Starting at 901
    // keeps clear of the catalogue, whose seven shelves use the hundreds from 100 to 700.
    const id = String(901 + at);
    const offers = values.map((reais, i) => ({
      sku: `${id}${host}${i || ''}`,
      partner: host,
      points: reais * RATE,
      reais,
      choice: { Valor: `R$ ${reais}` },
    }));
    // Added last, so the first offer remains an amount. Its SKU is the same for each host, and its
    // points don't come from `RATE`.
    if (shop === 'Burgara') {
      offers.push({ sku: DISCOUNT_SKU, partner: host, points: 600, reais: 0, choice: { Valor: '15 % de desconto' } });
    }
    return {
      id,
      name,
      brand: shop,
      category: 'Vale-compras',
      about: 'Mostre o código no caixa e use de uma só vez.',
      picture,
      shop,
      offers,
    };
  });
