/*
 * Assembles the detailed record of a single product for its own page. It starts from the same
 * record that lists use, which describes the first offer, and adds one entry for each seller's
 * offer. The descriptive data is reshaped into groups of code, label and value, and groups without
 * data are left out.
 */
import { names } from './data/brands.ts';
import { nutritionOf } from './data/products/nutrition.ts';
import { type Buyer, priceRecord, productRecord } from './productRecords.ts';
import { type Product, slug } from './products.ts';
import type { EmptyWorld } from './routes.ts';

/**
 * The code is derived from the label, so renaming a label also changes the code: "Características"
 * gives "caracteristicas".
 */
const pairs = (values: Readonly<Record<string, string>>) =>
  Object.entries(values).map(([label, value]) => ({ code: slug(label), label, value }));

/** Attribute groups that have their own place on the page are recognised by fixed codes. */
function attributeGroups({ id, details }: Product) {
  const { traits, facts, specialist, video, contains } = details;
  // Traits are spread last, so they win over a fact with the same label.
  const plain = { ...facts, ...traits };
  return [
    ...(Object.keys(plain).length > 0
      ? [{ code: 'caracteristicas', label: 'Características', attributes: pairs(plain) }]
      : []),
    ...(contains
      ? [
          {
            code: 'produtos-kit',
            label: 'O que vem no prato',
            attributes: contains.map((value, i) => ({ code: `item-${i + 1}`, label: `Item ${i + 1}`, value })),
          },
        ]
      : []),
    ...(specialist
      ? [
          {
            code: 'informacoes-especialista',
            label: 'Especialista',
            attributes: [
              { code: 'frase_especialista', label: 'Frase', value: specialist.comment },
              { code: 'nome_chef', label: 'Nome', value: specialist.name },
              { code: 'nome_restaurante', label: 'Título', value: specialist.title },
              {
                code: 'imagem_chef',
                label: 'Imagem',
                value: `{origin}/api/image/pessoas/${slug(specialist.name)}.svg`,
              },
            ],
          },
        ]
      : []),
    ...(video
      ? [
          {
            code: 'video',
            label: 'Vídeo',
            attributes: [{ code: 'LINK_VIDEO', label: 'Link', value: `{origin}/web/videos/watch?v=${id}` }],
          },
        ]
      : []),
  ];
}

/** Returns a product with the offers of all sellers and everything on its page. */
export function productPage({ products, brand }: EmptyWorld, product: Product, buyer: Buyer) {
  // `details` and `shelf` feed the descriptive tables, while `offers` must keep its order because
  // productRecord describes the first one.
  const { details, shelf, offers } = product;
  // Depends on the product and the store but not on the seller, so one result serves all offers.
  // An offer counts as in stock only if it also has units left.
  const isSold = products.isSoldIn(product, buyer.storeId);
  // The entries in `sellInfos` ask priceRecord for the page variant, so a plain percentage also
  // shows its unit price there. The spread product record keeps the list variant, and its
  // `productPromotions` therefore lack that price.
  return {
    ...productRecord(products, product, buyer),
    sellInfos: offers.map((offer) => ({
      ...priceRecord(offer, buyer.isMember, true),
      id: product.id,
      name: offer.seller?.name ?? names[brand].store,
      storeId: Number(buyer.storeId),
      stock: offer.stock > 0 && isSold,
      totalQuantity: offer.stock,
    })),
    attributeGroups: attributeGroups(product),
    nutritionalMap: nutritionOf(shelf.name),
    guaranteedAnalysis: details.guaranteed && {
      attributes: Object.entries(details.guaranteed).map(([label, [quantity, percent]]) => ({
        code: slug(label),
        label,
        quantity,
        percent,
      })),
    },
    enrichmentTable: details.enriched && { attributes: pairs(details.enriched) },
  };
}
