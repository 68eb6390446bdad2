import type { GoodName } from '../pictures/goods.ts';

/** Shops of the app, named as in the e-commerce back-end. */
export type Department = 'ecom' | 'adega' | 'samehour' | 'cozivo';

interface DepartmentCategory {
  readonly id: number;
  readonly name: string;
  readonly picture: GoodName;
  /** Names of shelves in the main shop. */
  readonly shelves: readonly string[];
}

/** Categories of the smaller shops, each made of shelves of the main shop. */
export const departments: Readonly<Record<Exclude<Department, 'ecom'>, readonly DepartmentCategory[]>> = {
  adega: [
    { id: 51, name: 'Tintos', picture: 'vinho-tinto', shelves: ['Vinhos tintos'] },
    { id: 52, name: 'Brancos', picture: 'vinho-branco', shelves: ['Vinhos brancos'] },
    { id: 53, name: 'Rosés', picture: 'vinho-rose', shelves: ['Vinhos rosés'] },
    { id: 54, name: 'Espumantes', picture: 'espumante', shelves: ['Espumantes'] },
  ],
  samehour: [
    { id: 61, name: 'Cervejas geladas', picture: 'cerveja', shelves: ['Cervejas', 'Destilados'] },
    { id: 62, name: 'Sem álcool', picture: 'refrigerante', shelves: ['Refrigerantes', 'Sucos e águas'] },
    { id: 63, name: 'Petiscos', picture: 'batata-chips', shelves: ['Salgadinhos', 'Frios fatiados'] },
    { id: 64, name: 'Sorvetes', picture: 'sorvete', shelves: ['Sorvetes'] },
  ],
  cozivo: [
    {
      id: 71,
      name: 'Encomendas',
      picture: 'frango-assado',
      shelves: ['Assados', 'Massas', 'Pratos brasileiros', 'Saladas e acompanhamentos', 'Sopas'],
    },
    { id: 72, name: 'Festas', picture: 'coxinha', shelves: ['Salgados', 'Bolos e tortas'] },
  ],
};
