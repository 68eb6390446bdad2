import { AnalyticsAppsflyerPurchase, AnalyticsFirebaseCartProducts } from './AnalyticsProducts';
import { BaseModel } from './BaseModel';
import {
  AppsflyerPurchaseMap,
  FirebaseCartProductsMap,
  SerasaUserMapOut,
  SignUpUserMapOut,
  UserLoginMapOut,
} from './fieldMaps';

test('a model contains the fields of its map, and defaults for the others', () => {
  const line = { sku: '12', quantity: 0, brand: 'x' };
  expect(new AnalyticsFirebaseCartProducts(line, FirebaseCartProductsMap)).toEqual({ plu: '12', qtd: 0 });
  expect(new AnalyticsAppsflyerPurchase({ currency: 'BRL' }, AppsflyerPurchaseMap)).toMatchObject({
    af_currency: 'BRL',
    af_order_id: undefined,
    af_revenue: '',
  });
});

test('requests contain only the fields of their map', () => {
  const form = { cpf: '1', password: 'p', email: 'a@b.c', confirmationEmail: 'x@y.z' };
  expect(new BaseModel(form, UserLoginMapOut)).toEqual({ username: '1', password: 'p' });
  expect(new BaseModel(form, SignUpUserMapOut)).toMatchObject({ confirmationEmail: 'a@b.c' });
  expect(new BaseModel(form, SerasaUserMapOut)).toMatchObject({ confirmationEmail: 'x@y.z' });
  expect(Object.keys(SerasaUserMapOut)).toEqual(Object.keys(SignUpUserMapOut));
});
