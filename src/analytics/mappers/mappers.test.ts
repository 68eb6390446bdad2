import { mapBannersPropAnalytics, mountBannerImpression } from './banners';
import { openScreenMapper } from './openScreenMapper';
import { mapProductsToSearchEvent, mapSearchResultProducts } from './products';

test('the name of a banner contains its block and position', () => {
  const block = (name: string, items: unknown, component = 'carousel', blocktype = 'banner') => ({
    name,
    component,
    attributes: { blocktype, data: items },
  });
  const label = 'a'.repeat(26);
  const pages = [
    { content: [block('Ofertas do Dia', [{ name: 'Água & Sabão' }, { name: 'Pão' }]), block('x', 'no list')] },
    { content: null },
    { content: [block('x', [{ name: 'x' }], 'stories'), block('x', [{ name: 'x' }], 'shelf', 'product')] },
    { content: [block(`${label}aaaa`, [{ name: 'b' }]), block(`${label} aaaaa`, [{ name: 'c' }])] },
  ];
  expect(mountBannerImpression(pages).split(',')).toEqual([
    'agua-sabao-mob:carousel:ofertas-do-dia:1',
    'pao-mob:carousel:ofertas-do-dia:2',
    `b-mob:carousel:${label}aaaa:1`,
    `c-mob:carousel:${label}...:1`,
  ]);
  expect(mountBannerImpression()).toBe('');
  expect(mapBannersPropAnalytics([{ id: 1 }, { id: 'a;b' }], 'id')).toBe('1;a%3Bb;');
});

test('a screen view keeps its own fields and drops empty ones', () => {
  const values = {
    screenName: 'Ruvix - Início',
    nome_tela: 'own',
    storeId: '',
    searchResult: [],
    totalProductsSearched: 0,
  };
  expect(openScreenMapper(values, '-screenName -searchResult -totalProductsSearched')).toEqual({
    nome_tela: 'own',
    app_origin: 'Ruvix',
  });
  expect(openScreenMapper({ searchResult: [{ sku: 1, sellPrice: 10.5 }], totalProductsSearched: 3 })).toMatchObject({
    '&&products': ';1;;10.5;;evar6=false,',
    quantidade_resultados_busca: '3',
  });
});

test('products are reported in reais or in cents', () => {
  const product = { sku: 'a', sellPrice: 10.29, stock: true, validOnStore: true, sponsoredTag: 't' };
  expect(mapSearchResultProducts([product])).toBe(';a;;10.29;;evar6=true,');
  const sponsored = { displayedStock: 1, offerId: 'a', productId: 'a', productPrice: 1029 };
  expect(mapProductsToSearchEvent([product, { ...product, isSponsored: true }])).toEqual([
    sponsored,
    { ...sponsored, sw: 't' },
  ]);
});
