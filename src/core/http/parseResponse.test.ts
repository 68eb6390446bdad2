/*
 * Checks the clean-up that `parseResponse` does while parsing: nulls in lists and numbers sent as
 * text.
 */
import { parseResponse } from './parseResponse';

test('a null among the records of a list is left out', () => {
  expect(parseResponse('{"list":[null,{"id":1,"next":null},null]}')).toEqual({ list: [{ id: 1, next: null }] });
});

test('numbers that come as text are converted, and texts with digits stay', () => {
  // `typeId` and `storeId` are number fields too, but "0042" and "loja-7" must survive as texts.
  const texts = { id: '7', zipCode: '13054120', quantity: '2.0', typeId: '0042', storeId: 'loja-7' };
  const sent = { list: [{ ...texts, total: '10.50', totalPrice: 3, freight: '', saved: null }] };
  const read = { list: [{ ...texts, total: 10.5, totalPrice: 3, freight: null, saved: null }] };
  expect(parseResponse(JSON.stringify(sent))).toEqual(read);
});
