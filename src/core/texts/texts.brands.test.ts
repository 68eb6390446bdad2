import { IS_RU } from '@/core/brand';
import { getText } from '@/core/getText';

test('later tables win over earlier ones, the brand over both', () => {
  const texts = {
    'footer-tab:home': 'Início',
    'common:try-again': 'Tente novamente',
    'alert:confimation': 'OK',
    'contact:brand': IS_RU ? 'Ruvena' : 'Kelmar',
    'wallet:cashback:title': IS_RU ? 'Cashback do Ruvena' : 'Cashback do Kelmar',
    'fidelity:home:order-tracking': IS_RU ? 'Acompanhar Pedido' : 'Acompanhar carrinho',
    // Only one brand has this store: the other one shows the key.
    'home:promotions': IS_RU ? 'Promoções' : 'home:promotions',
  };
  expect(Object.fromEntries(Object.keys(texts).map((key) => [key, getText(key)]))).toEqual(texts);
});
