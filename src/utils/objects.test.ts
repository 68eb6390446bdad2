/*
 * Feeds small literal inputs to the shared helpers for objects, event parameters, encoding,
 * addresses, versions and lists, and compares the results with written-out values. Importing the
 * list extensions adds their methods to every array before the tests run. Each test builds its own
 * data, so their order doesn't matter.
 */
import { analyticsParameter, anayliticsParameterMapper } from './analyticsParameters';
import { decode, encode } from './base64';
import { isVersionUpTo } from './checkUpdateNecessity';
import { compose } from './compose';
import { CozivoOrdersUrlHelper } from './CozivoOrdersUrlHelper';
import { isURL } from './isURL';
import { mergeObjects, mergeObjectsByBrand } from './mergeObjects';
import { getValidObjectKey, objectEquals, removeEmptyFields, selectFields } from './objects';
import { parseQRCodeDataToObj } from './parseQRCodeDataToObj';
import { queryStringToJSON } from './queryStringToJSON';
import './listExtensions';

test('fields are picked and omitted', () => {
  const object = { a: 1, b: 2, c: 3 };
  // A selection omits only if all its names have a minus: "a -b" is a pick, so the unlisted c is
  // dropped too.
  const chosen = ['-b', 'a', 'a -b', '+a +c', undefined].map((names) =>
    Object.keys(selectFields(object, names)).join(''),
  );
  expect(chosen).toEqual(['ac', 'a', 'a', 'ac', 'abc']);
  expect(selectFields(object, { a: 0, c: 0 })).toEqual({ b: 2 });

  // Zero, false and an empty list count as values and must survive, whereas `x` is removed because
  // nothing is left in it.
  const full = { zero: 0, no: false, list: [], nested: { deep: 1, gone: null } };
  expect(removeEmptyFields({ ...full, x: { y: '' }, empty: '', none: undefined })).toEqual({
    ...full,
    nested: { deep: 1 },
  });
});

test('objects compared and merged', () => {
  const list: unknown[] = [];
  // Values are compared by identity, so two separate empty lists differ.
  expect([objectEquals({ a: list }, { a: list }), objectEquals({ a: [] }, { a: [] })]).toEqual([true, false]);
  // The first pair has equal key counts and equal values, so only the check for an own key tells
  // them apart. The second needs the count, since each key of the smaller object matches.
  expect([objectEquals({ a: undefined }, { b: undefined }), objectEquals({ a: 1, b: 2 }, { a: 1 })]).toEqual([
    false,
    false,
  ]);
  expect(mergeObjects({ a: { x: 1, y: 1 }, b: { z: 1 } }, { a: { x: 2 }, c: { w: 2 } })).toEqual({
    a: { x: 2, y: 1 },
    b: { z: 1 },
    c: { w: 2 },
  });
  // Holds only while the tests run under a brand other than `ke`.
  expect(() => mergeObjectsByBrand({}, { ke: {} })).toThrow('objeto com uma brand válida');
  expect(getValidObjectKey({ a: 0, b: '', c: 'x', d: 1 })).toBe('c');
});

test('optional event parameters', () => {
  // The amount of 0 is left out, and the later of two equal names wins.
  const pairs = [analyticsParameter('x', 'name'), analyticsParameter(0, 'amount'), analyticsParameter('y', 'name')];
  expect(anayliticsParameterMapper({ base: 1 }, pairs)).toEqual({ base: 1, name: 'y' });
  expect(() => anayliticsParameterMapper({}, null as never)).toThrow('parameterObjects must be an array');
});

test('functions are composed from right to left', () => {
  // The last function receives both arguments: 1 and 2 become 3, then "= 3", then "= 3!".
  const shout = compose<string, [number, number]>(
    (text: string) => `${text}!`,
    (sum: number) => `= ${sum}`,
    (a, b) => a + b,
  );
  expect(shout(1, 2)).toBe('= 3!');
  expect(compose()('same')).toBe('same');
});

test('Base64', () => {
  // One to three characters cover both lengths of padding and none.
  const texts = { '': '', a: 'YQ==', ab: 'YWI=', abc: 'YWJj', 'ÿþ?': '//4/' };
  expect(Object.fromEntries(Object.keys(texts).map((text) => [text, encode(text)]))).toEqual(texts);
  expect(Object.values(texts).map(decode)).toEqual(Object.keys(texts));
  // Decoding tolerates missing padding, line breaks and surplus "=" signs, but a single leftover
  // character can't form a byte.
  expect([decode('YQ'), decode('YW\n\nJj====')]).toEqual(['a', 'abc']);
  expect(() => decode('abcde')).toThrow("'atob' failed");
  expect(() => encode('€')).toThrow("'btoa' failed");
});

test('web addresses', () => {
  const good = ['ruvena.com.br', 'HTTPS://a-b.co:80/x/%20~y?a=1&b=#topo', '10.0.0.1/x', 'http://a.io?'];
  const bad = ['', 'ruvena', 'a..com', '-a.com', 'a-.com', 'ftp://a.com', 'a.com/x y', '10.0.0', 'javascript:a.com'];
  expect(good.filter(isURL)).toEqual(good);
  expect(bad.filter(isURL)).toEqual([]);
  // Both texts are long near-misses that fail at the final "!", so a pattern that backtracks
  // catastrophically would exceed the time limit.
  const start = performance.now();
  expect(isURL(`${'a'.repeat(50_000)}!`)).toBe(false);
  expect(isURL(`${'a-'.repeat(25_000)}!`)).toBe(false);
  expect(performance.now() - start).toBeLessThan(500);
});

test('parameters of addresses and codes', () => {
  expect(queryStringToJSON('https://a.b/c?a=1&b&c=S%C3%A3o%20Paulo&d=x==')).toEqual({
    a: '1',
    b: '',
    c: 'São Paulo',
    d: 'x==',
  });
  // Without any parameters the result is one empty key, not an empty object. "10%" is a malformed
  // escape and stays as typed.
  expect(queryStringToJSON('app://x#token=1')).toEqual({ token: '1' });
  expect([queryStringToJSON('app://x'), queryStringToJSON('?off=10%')]).toEqual([{ '': '' }, { off: '10%' }]);
  expect(parseQRCodeDataToObj('a:1;t:12:30;b')).toEqual({ a: '1', t: '12', b: undefined });
});

test('the meal-kit orders page', () => {
  const base = CozivoOrdersUrlHelper.makeURI().uri;
  const queryObject = { redirectTo: 'pedidos_novo', a: '1', 'https://x.y/?z': '2', b: '3' };
  expect(CozivoOrdersUrlHelper.makeURI({ queryObject }).uri).toBe(`${base}/pedidos/novo?a=1&b=3`);
  expect(CozivoOrdersUrlHelper.makeURI({ queryObject: { redirectTo: 'x' } }).uri).toBe(`${base}/x`);
  // The parser's single empty key must add nothing to the address.
  expect(CozivoOrdersUrlHelper.makeURI({ queryObject: queryStringToJSON('app://cozivo-encomendas') }).uri).toBe(base);
});

test('versions are compared by their numbers', () => {
  const upTo = (own: string, limit: string) => isVersionUpTo(own, limit);
  // As text "1.9" would sort after "1.10"; as numbers 9 is below 10. A limit without a patch
  // number equals patch 0, so 1.10.1 is beyond it.
  expect([upTo('1.9.0', '1.10'), upTo('1.10.0', '1.10'), upTo('1.10.1', '1.10'), upTo('2.0', '1.99.9')]).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test('list extensions', () => {
  const items = [
    { id: 1, kind: 'b' },
    { id: 2, kind: 'a' },
    { id: 3, kind: 'b' },
  ];
  const ids = (list: typeof items) => list.map(({ id }) => id).join('');
  expect([items.first()?.id, items.last()?.id, [].last()]).toEqual([1, 3, undefined]);
  expect(Object.entries(items.groupBy('kind')).map(([kind, group]) => kind + ids(group))).toEqual(['b13', 'a2']);
  expect([5, 9, 7].getNextHigherNumber(5)).toBe(9);
  // Sorting works in place, hence the copies. Items 1 and 3 tie and keep their order in both
  // directions.
  expect(ids([...items].orderBy(({ kind }) => kind))).toBe('213');
  expect(ids([...items].orderByDescendent(({ kind }) => kind))).toBe('132');
  expect([1, 1, 2].distinct()).toEqual([1, 2]);
  expect([1, 2, 3, 4, 5].chunk(2)).toEqual([[1, 2], [3, 4], [5]]);
  // A size below 1 returns the list itself, not a list of parts.
  expect([1].chunk(0)).toEqual([1]);

  const keys = [];
  for (const key in items as object) keys.push(key);
  expect(keys).toEqual(['0', '1', '2']);
});
