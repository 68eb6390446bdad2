/*
 * Describes two home pages as plain data, each an ordered list of blocks under the page's id. A
 * block is either a bare string or an object that carries its own banners, and each banner pairs a
 * picture with the target of a press. The first item of a target decides what follows it:
 * ['product', 8071] holds a numeric id, while ['link', '/web/blog/', '_self'] holds a path and the
 * way to open it. Nothing here is computed, so a change to a page is a change to this data.
 */
import type { BannerName } from '../pictures/banners.ts';

/** Target of a press: a special, a product, a category or an address. */
type Press =
  | readonly [type: 'special' | 'category', value: string]
  | readonly [type: 'product', id: number]
  | readonly [type: 'link', path: string, target: '_self' | '_blank'];

export interface Banner {
  /**
   * Typed by the list of banner names, so a misspelt picture fails to compile instead of showing
   * up as a broken image.
   */
  readonly picture: BannerName;
  /** Label for screen readers. */
  readonly text: string;
  /**
   * Check the first item before using the second: only then does TypeScript know whether it is a
   * number or a string. A category may hold a path of two levels, such as "hortifruti/frutas".
   */
  readonly press: Press;
}

/** A block of a page. Blocks that the app fills itself consist of their kind alone. */
export type Block =
  | 'actionButton'
  | 'guidedPurchase'
  | 'categoryCards'
  | 'subcategoryList'
  | 'gptBanner'
  | 'productSampleSection'
  | 'productsSection'
  | {
      /**
       * Only object blocks have this field. Test typeof block === 'string' first, since reading
       * `kind` from a bare string such as 'gptBanner' gives undefined.
       */
      readonly kind: 'slide-banner' | 'super-banner' | 'vertical-moments' | 'stories';
      readonly name: string;
      /**
       * Belongs to this block alone. The same target may appear in several blocks: product 8071 is
       * behind both "Um brinde à amizade" and "Para brindar".
       */
      readonly banners: readonly Banner[];
    };

/**
 * A lookup with an id that is not a key of the record below gives undefined at run time, although
 * the record's type promises a page, so test the result for ids that come from outside.
 */
interface CatalogPage {
  /**
   * Narrower than the list of shops elsewhere in the data: a home page for another shop needs its
   * name added here first.
   */
  readonly department: 'ecom' | 'adega';
  /**
   * The array order is the order of the page, and bare and object blocks mix freely in it.
   */
  readonly blocks: readonly Block[];
}

/** Home pages by the ids in the app's settings. */
export const catalogPages: Readonly<Record<string, CatalogPage>> = {
  '614a055ba9288b38732a4d5b': {
    department: 'ecom',
    blocks: [
      {
        kind: 'slide-banner',
        name: 'Destaques',
        banners: [
          { picture: 'despensa', text: 'Despensa cheia: leve 3, pague 2', press: ['category', 'mercearia'] },
          { picture: 'churrasco', text: 'Hoje tem churrasco: carnes e bebidas', press: ['special', 'churrasco'] },
          { picture: 'feira', text: 'Feira fresca todo dia', press: ['category', 'hortifruti'] },
          { picture: 'cafe-da-manha', text: 'Bom dia com desconto', press: ['special', 'cafe-da-manha'] },
          { picture: 'limpeza', text: 'Casa limpa, bolso cheio', press: ['category', 'limpeza'] },
        ],
      },
      'actionButton',
      {
        kind: 'stories',
        name: 'Atalhos',
        banners: [
          { picture: 'roda-frutas', text: 'Frutas', press: ['category', 'hortifruti/frutas'] },
          { picture: 'roda-cafe', text: 'Café', press: ['category', 'mercearia/cafe-acucar-e-farinhas'] },
          { picture: 'roda-lanches', text: 'Lanches', press: ['category', 'frios-e-laticinios/iogurtes-e-manteigas'] },
          { picture: 'roda-adega', text: 'Adega', press: ['category', 'adega'] },
          { picture: 'roda-padaria', text: 'Padaria', press: ['category', 'padaria/paes'] },
          { picture: 'roda-ovos', text: 'Ovos', press: ['category', 'hortifruti/ovos'] },
          { picture: 'roda-bebe', text: 'Bebê', press: ['category', 'higiene-e-beleza/bebe'] },
          { picture: 'roda-pet', text: 'Pet', press: ['category', 'pet'] },
        ],
      },
      'categoryCards',
      'guidedPurchase',
      {
        kind: 'vertical-moments',
        name: 'Momentos',
        banners: [
          { picture: 'momento-pao', text: 'Bom dia com pão', press: ['category', 'padaria'] },
          { picture: 'momento-banho', text: 'Hora do banho', press: ['category', 'higiene-e-beleza/banho-e-corpo'] },
          { picture: 'momento-churrasco', text: 'Hoje tem churrasco', press: ['special', 'churrasco'] },
        ],
      },
      {
        kind: 'super-banner',
        name: 'Faixas',
        banners: [
          { picture: 'faixa-eletro', text: 'Eletro em oferta', press: ['category', 'eletro'] },
          { picture: 'faixa-pet', text: 'Mimos para o seu pet', press: ['category', 'pet'] },
        ],
      },
      'subcategoryList',
      'gptBanner',
    ],
  },
  '616791ac7c71106fd08ac8c0': {
    department: 'adega',
    blocks: [
      {
        kind: 'slide-banner',
        name: 'Destaques da Adega',
        banners: [
          { picture: 'adega', text: 'Adega em festa', press: ['special', 'festa-da-adega'] },
          { picture: 'queijos-e-vinhos', text: 'Queijos e vinhos', press: ['special', 'festa-da-adega'] },
          { picture: 'brinde', text: 'Um brinde à amizade', press: ['product', 8071] },
        ],
      },
      'actionButton',
      {
        kind: 'vertical-moments',
        name: 'Harmonização',
        banners: [
          { picture: 'momento-carne', text: 'Vai bem com carne', press: ['product', 8001] },
          { picture: 'momento-peixe', text: 'Vai bem com peixe', press: ['product', 8031] },
          { picture: 'momento-brinde', text: 'Para brindar', press: ['product', 8071] },
        ],
      },
      'productSampleSection',
      {
        kind: 'super-banner',
        name: 'Blog da Adega',
        banners: [
          { picture: 'faixa-blog', text: 'Aprenda a harmonizar no nosso blog', press: ['link', '/web/blog/', '_self'] },
        ],
      },
      'productsSection',
    ],
  },
};
