/** Nutrients of a portion, in the units of the daily values below. */
type Portion = readonly [
  portion: string,
  energy: number,
  carbohydrate: number,
  protein: number,
  fat: number,
  fibre: number,
  sodium: number,
];

/** Typical values by shelf, used for all of its products. */
const portions: Readonly<Record<string, Portion>> = {
  Frutas: ['100 g (1 unidade média)', 62, 15, 0.8, 0.2, 2.1, 1],
  Verduras: ['40 g (1 xícara)', 10, 1.4, 0.9, 0.1, 0.9, 8],
  Legumes: ['80 g (3 colheres de sopa)', 26, 5.4, 1, 0.2, 1.6, 6],
  Ovos: ['50 g (1 unidade)', 71, 0.6, 6.5, 4.8, 0, 70],
  Bovinos: ['100 g (1 bife)', 213, 0, 21, 14, 0, 54],
  Aves: ['100 g (1 filé)', 119, 0, 22, 3, 0, 56],
  'Suínos e linguiças': ['50 g (1 gomo)', 140, 1, 8, 12, 0, 540],
  'Peixes e frutos do mar': ['100 g (1 filé)', 96, 0, 20, 1.7, 0, 52],
  'Leites e bebidas': ['200 ml (1 copo)', 114, 9, 6, 6, 0, 130],
  'Iogurtes e manteigas': ['100 g (1 pote)', 78, 9, 4, 3, 0, 60],
  Queijos: ['30 g (1 fatia)', 97, 0.6, 6, 8, 0, 150],
  'Frios fatiados': ['40 g (2 fatias)', 48, 0.8, 6, 2.2, 0, 420],
  Pães: ['50 g (1 unidade)', 134, 28, 4.4, 1, 1.2, 290],
  'Bolos e doces': ['60 g (1 fatia)', 210, 32, 3, 8, 0.8, 160],
  'Arroz, feijão e grãos': ['50 g (1/4 de xícara)', 172, 36, 5, 0.4, 3, 0],
  'Café, açúcar e farinhas': ['5 g (1 colher de chá)', 2, 0.3, 0.1, 0, 0, 0],
  'Massas e molhos': ['80 g (1 prato raso)', 284, 59, 9, 1.2, 2.4, 12],
  'Óleos, azeites e temperos': ['13 ml (1 colher de sopa)', 108, 0, 0, 12, 0, 0],
  Conservas: ['60 g (3 colheres de sopa)', 52, 9, 2.2, 0.8, 1.6, 230],
  'Café da manhã': ['30 g (3/4 de xícara)', 112, 24, 2.2, 0.8, 1.4, 90],
  Biscoitos: ['30 g (5 unidades)', 132, 21, 2.2, 4.4, 0.7, 110],
  Chocolates: ['25 g (4 quadradinhos)', 134, 14, 1.8, 8, 0.9, 18],
  Salgadinhos: ['25 g (1 xícara)', 130, 14, 1.6, 7.6, 0.8, 140],
  Sobremesas: ['20 g (1 colher de sopa)', 62, 12, 1, 1.2, 0, 26],
  Refrigerantes: ['200 ml (1 copo)', 85, 21, 0, 0, 0, 10],
  'Pratos e lanches': ['100 g (1 fatia)', 232, 26, 9, 10, 1.4, 480],
  Sorvetes: ['60 g (1 bola)', 118, 15, 1.8, 5.6, 0, 36],
};

/**
 * Order matters here: entry i belongs to the amount at index i of a portion once its size is
 * removed, and also gives the code `nutricao-` with i + 1. Inserting or moving an entry without
 * changing every portion would put amounts under the wrong label. `as const` keeps each entry a
 * tuple, so `whole` is typed as a number and can be divided by.
 */
const daily = [
  ['Valor energético', 'kcal', 2000],
  ['Carboidratos', 'g', 300],
  ['Proteínas', 'g', 75],
  ['Gorduras totais', 'g', 55],
  ['Fibra alimentar', 'g', 25],
  ['Sódio', 'mg', 2400],
] as const;

/** Returns the nutrition table of a shelf's products, as the e-commerce back-end sends it. */
export function nutritionOf(shelf: string) {
  // The match is on the exact shelf name, accents and commas included.
  const portion = portions[shelf];
  // Shelves without typical values, such as 'Roupas', end here with undefined; destructuring a
  // missing portion below would throw.
  if (!portion) return undefined;
  // Taking the size off first shifts the six amounts to indexes 0 to 5, in line with `daily`.
  const [size, ...amounts] = portion;
  // For 'Pães', protein is 4.4 of 75 g: the value becomes '4,4 g' with the Brazilian decimal
  // comma, and 5.87 rounds to '6%'. Small amounts can round to '0%' while their value still shows,
  // as with the 2 kcal of 'Café, açúcar e farinhas'.
  return {
    header: `<p>Porção de ${size}</p>`,
    footer: 'nutritional-table:footnote',
    attributes: daily.map(([label, unit, whole], i) => ({
      code: `nutricao-${i + 1}`,
      label,
      value: `${amounts[i]!.toLocaleString('pt-BR')} ${unit}`,
      vd: `${Math.round((amounts[i]! / whole) * 100)}%`,
    })),
  };
}
