import { signIn, withPhone } from '../journey';

test('Ana finds milk by what she types, the cheapest first', () =>
  withPhone('android', async (phone, { world }) => {
    await signIn(phone);
    await phone.press('acessar páginas de compras online');
    await phone.press(/Express/);
    await phone.press('CONTINUAR');
    await phone.press('O que você busca?');
    await phone.type('Pesquisar...', 'leite');
    await phone.press('Leite Condensado');
    await phone.see('Patrocinado');
    await phone.press('Filtrar');
    const prices = () => world.requests.filter((one) => one.includes('skuLivePrice'));
    const before = prices().length;
    await phone.press('Menor Preço');
    await vi.waitFor(() => expect(prices().length).toBeGreaterThan(before), 10_000);
    await phone.see('Patrocinado');
  }));
