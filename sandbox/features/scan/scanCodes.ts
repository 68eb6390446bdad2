/*
 * Builds one HTML page of QR codes and barcodes for trying out the scanner without a store. Store
 * codes come from `scanStores` plus a few fixed cases, and package codes from `goods`, looked up
 * in the brand's products. Both groups are drawn in parallel with `drawCode`, and `Promise.all`
 * keeps their order, so the page reads the same each time.
 */
import { drawCode } from '../../codes.ts';
import { CLOSED_STORE, scanStores } from '../../data/scanStores.ts';
import { stores } from '../../data/stores.ts';
import { escape, page } from '../../html.ts';
import type { Feature } from '../../routes.ts';

/**
 * A store with both modes gives "escanear e cardápio do café"; one without an entry in
 * `scanStores` gives "nada".
 */
const modeNames = (store: number) => {
  const { scanGo, virtualMenu } = scanStores[store]?.modes ?? {};
  return [scanGo && 'escanear', virtualMenu && 'cardápio do café'].filter(Boolean).join(' e ') || 'nada';
};

/** One product for each special behaviour. */
const goods = {
  1001: 'pesada na balança: não se escaneia',
  1008: 'até 4 unidades',
  5001: '',
  7001: '',
  7002: 'leve 3, pague 2',
  7041: 'com álcool',
};

/** A page with the codes of stores and packages, to hold in front of a camera. */
export const scanCodes: Feature = ({ brand, products }) => {
  // The SVG is markup and goes in as it is, while the caption is plain text and has to be escaped.
  const figure = async (text: string, format: 'QRCode' | 'EAN13', caption: string) => {
    const { svg } = await drawCode(text, format);
    return `<figure>${svg}<figcaption>${escape(caption)}</figcaption></figure>`;
  };
  const qr = (value: object, caption: string) => figure(JSON.stringify(value), 'QRCode', caption);
  // Throws for an id that `stores` lacks, so an id added to the page needs a store there.
  const nameOf = (id: number) => stores.find((store) => store.id === id)!.name;

  return {
    'GET /__codes': async ({ origin }) => {
      // Store 103 and the closed store are added by hand to show the scanner's other answers.
      const open = [...Object.keys(scanStores).map(Number), 103, CLOSED_STORE];
      const { alcoholicBeverageHash, exitHash } = scanStores[101]!;
      const atStores = await Promise.all([
        ...open.map((storeId) =>
          qr(
            { storeId, extensionId: null },
            `${nameOf(storeId)}: ${storeId === CLOSED_STORE ? 'fechada' : modeNames(storeId)}`,
          ),
        ),
        qr({ shopgo: true, storeId: 101 }, 'Paulista: entrega em casa o que está no carrinho'),
        qr({ storeId: 101, brand, id: alcoholicBeverageHash }, 'Paulista: libera bebidas alcoólicas'),
        figure(exitHash!, 'QRCode', 'Paulista: saída'),
        qr({ storeId: 101, posId: '7' }, 'Paulista: caixa 7'),
        figure(`${origin}/web/folheteria`, 'QRCode', 'Página da marca'),
        figure('www.exemplo.com.br/ofertas', 'QRCode', 'Página de outro site'),
      ]);
      const onPackages = await Promise.all(
        Object.entries(goods).flatMap(([id, about]) => {
          const product = products.byId(id);
          // A product that this brand does not have is left out instead of failing the page.
          // Filtering the parts avoids a trailing comma when `about` is empty.
          return product ? [figure(product.ean, 'EAN13', [product.name, about].filter(Boolean).join(', '))] : [];
        }),
      );
      return page(
        brand,
        'Códigos',
        `<style>figure { display: inline-block; width: 200px; margin: 0 24px 32px 0; vertical-align: top }
          figure svg { width: 100%; height: auto }</style>
        <h2>Nas lojas</h2>${atStores.join('')}<h2>Nos produtos</h2>${onPackages.join('')}`,
      );
    },
  };
};
