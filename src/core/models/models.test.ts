import { readFromText } from '../../../test/numbersAsText';
import { BaseModel, type Mapper } from './BaseModel';
import { BaseProductModel } from './BaseProductModel';
import { BasketGroup } from './BasketGroup';
import { Offer } from './Offer';
import { formatCellphone } from './Phone';
import { Store } from './Store';
import { Theme } from './Theme';

class Shelf extends BaseModel {
  name = undefined as string | undefined;
  items: unknown[] = [];

  constructor(source?: object, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}

test('a model copies its own fields unchanged', () => {
  const items = [1];
  const shelf = new Shelf({ name: null, items, color: 'red', bind: 1, toString: 2 });
  expect(String(shelf)).toBe('{"name":null,"items":[1]}');
  expect(shelf.items).toBe(items);
  expect(new Shelf().items).toEqual([]);
  expect(String(new Shelf(JSON.parse('{"__proto__":{"name":"x"}}') as object))).toBe('{"items":[]}');
});

test("a mapper assigns source fields to the model's fields", () => {
  const shelf = new Shelf({ title: 'Vinhos', items: [1] }, { name: 'title', floor: 'level' });
  expect({ ...JSON.parse(String(shelf)) }).toEqual({ name: 'Vinhos', items: [] });
  expect(Object.keys(shelf)).toContain('floor');
});

test("a theme uses the file's style, or a complete default", () => {
  const { style } = new Theme({ event: 'Natal', style: { myPrizes: { warningMessage: 'Hoje!' } } });
  expect(style).toEqual({ myPrizes: { warningMessage: 'Hoje!' } });
  expect(new Theme().style.home?.footer.backgroundColor).toBe('');
});

test('the first picture of a product', () => {
  const product = new BaseProductModel();
  expect(product._getImage()).toBe('');
  product.productImages = ['a.png', 'b.png'];
  expect(product._getImage('BIG')).toBe('a.png');
});

test('a phone without area code is not formatted as another number', () => {
  expect(formatCellphone({ prefix: '11', phoneNumber: '981427735' })).toBe('(11) 98142-7735');
  expect([formatCellphone({ prefix: '', phoneNumber: '981427735' }), formatCellphone()]).toEqual(['', '']);
});

test('numbers that a back-end sends as text count as numbers', () => {
  const store = new Store(readFromText({ number: 101, latitude: -23.56, longitude: -46.65, distance: 1.5 }));
  expect(store).toMatchObject({ number: 101, latitude: -23.56, longitude: -46.65, distance: '1.50' });

  const dynamicType = { code: 'DT04', quantityPurchase: 2, quantityWon: 1 };
  const price = { initialValue: 12.9, value: 8.6, unitValue: '' };
  const offer = new Offer(readFromText({ categoryId: 7, price, dynamicType }));
  expect(offer).toMatchObject({ categoryId: 7, value: 8.6, formattedInitialValue: '12,90', promoValues: { take: 3 } });
  expect(offer.formattedUnitValue).toBe('8,60');

  const lines = [{ quantity: 2 }, { quantity: 1 }];
  expect(new BasketGroup(readFromText({ productList: lines })).totalProductsQuantity).toBe(3);
});
