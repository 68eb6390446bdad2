import type { CategoryData } from './row.ts';

/** Dishes that only the meal-kit store sells. */
export const rotisserie: CategoryData = {
  id: 24,
  name: 'Rotisserie',
  picture: 'frango-assado',
  only: 'cozivo',
  shelves: {
    Assados: {
      about: 'Assado lentamente na nossa rotisserie e entregue quentinho.',
      products: {
        14001: [
          'Frango Assado com Farofa',
          '',
          'Serve 4',
          54.9,
          'frango-assado',
          { promotion: { percent: 10 }, contains: ['Frango assado inteiro', 'Farofa de manteiga', 'Molho da casa'] },
        ],
        14002: ['Coxas Assadas com Ervas', '', 'Serve 2', 29.9, 'coxa-assada'],
        14003: ['Costela ao Barbecue', '', 'Serve 4', 99.9, 'carne-costela'],
        14004: ['Peixe Assado com Legumes', '', 'Serve 4', 89.9, 'peixe'],
      },
    },
    Massas: {
      about: 'Massa fresca da casa, com molho apurado sem pressa.',
      products: {
        14021: ['Lasanha à Bolonhesa', '', 'Serve 4', 59.9, 'lasanha', { promotion: { off: 5 } }],
        14022: ['Espaguete ao Sugo', '', 'Serve 2', 32.9, 'massa'],
        14023: ['Nhoque ao Molho de Vinho', '', 'Serve 2', 38.9, 'nhoque'],
        14024: ['Pizza Marguerita', '', '8 fatias', 44.9, 'pizza'],
      },
    },
    'Pratos brasileiros': {
      about: 'Receitas de família, do nosso chef para a sua mesa.',
      products: {
        14041: [
          'Feijoada Completa',
          '',
          'Serve 4',
          79.9,
          'feijoada',
          { contains: ['Feijoada', 'Arroz branco', 'Couve refogada', 'Farofa', 'Laranja em fatias'] },
        ],
        14042: ['Escondidinho de Carne-seca', '', 'Serve 2', 39.9, 'escondidinho'],
        14043: [
          'Strogonoff de Frango',
          '',
          'Serve 4',
          54.9,
          'strogonoff',
          { promotion: { take: 2, pay: 1 }, limit: 4 },
        ],
        14044: ['Bobó de Camarão', '', 'Serve 4', 109.9, 'strogonoff', { stock: 0 }],
      },
    },
    'Saladas e acompanhamentos': {
      about: 'Preparados no dia, com ingredientes frescos da nossa feira.',
      products: {
        14061: ['Salada Verde com Tomate', '', 'Serve 4', 24.9, 'salada'],
        14062: ['Salada de Batata com Maionese', '', 'Serve 4', 27.9, 'salada-de-batata'],
        14063: ['Farofa de Bacon', '', '400g', 18.9, 'farofa'],
        14064: ['Arroz à Grega', '', '600g', 19.9, 'arroz-a-grega'],
        14065: ['Batata Rústica', '', '500g', 22.9, 'batata'],
        14066: ['Legumes Grelhados', '', '500g', 26.9, 'abobrinha'],
        14067: ['Couve-flor Gratinada', '', '500g', 27.9, 'couve-flor'],
        14068: ['Brócolis no Alho', '', '400g', 21.9, 'brocolis'],
        14069: ['Cogumelos Salteados', '', '300g', 32.9, 'cogumelo'],
        14070: ['Purê de Abóbora', '', '500g', 19.9, 'sopa'],
        14071: ['Berinjela à Parmegiana', '', '600g', 34.9, 'lasanha'],
        14072: ['Salada Caprese', '', '400g', 31.9, 'salada'],
        14073: ['Milho na Manteiga', '', '4 unidades', 17.9, 'milho'],
        14074: ['Cesta de Pães', '', '8 unidades', 16.9, 'pao'],
      },
    },
    Salgados: {
      about: 'Fritos e assados na hora da retirada, para a festa não esperar.',
      products: {
        14091: ['Coxinha de Frango', '', '25 unidades', 49.9, 'coxinha', { promotion: { percent: 15 } }],
        14092: ['Quibe Frito', '', '25 unidades', 49.9, 'quibe'],
        14093: ['Empada de Palmito', '', '12 unidades', 54.9, 'empada'],
        14094: ['Mini-hambúrguer', '', '12 unidades', 64.9, 'hamburguer'],
      },
    },
    'Bolos e tortas': {
      about: 'Da nossa confeitaria, para cantar parabéns.',
      products: {
        14111: ['Bolo de Chocolate Festa', '', '2kg', 119.9, 'bolo-de-chocolate'],
        14112: ['Bolo de Cenoura Festa', '', '2kg', 99.9, 'bolo-de-cenoura'],
        14113: ['Torta de Limão', '', '1,2kg', 74.9, 'torta-de-limao', { promotion: { off: 10 } }],
        14114: ['Torta de Morango', '', '1,2kg', 84.9, 'torta-de-morango'],
      },
    },
    Sopas: {
      about: 'Leve e reconfortante, pronta para aquecer.',
      products: {
        14131: ['Sopa de Abóbora com Gengibre', '', '500ml', 22.9, 'sopa'],
        14132: ['Caldo Verde', '', '500ml', 24.9, 'sopa-verde'],
      },
    },
  },
};
