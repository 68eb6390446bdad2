import { platforms, signIn, withPhone } from '../journey';

test.each(platforms)("Ana buys recommended products on the shop's home and in the full list on %s", (platform) =>
  withPhone(platform, async (phone, { world }) => {
    const bought = () => world.requests.filter((request) => /^POST .*\/baskets\/\d+\/products$/.test(request)).length;
    await signIn(phone);
    await phone.press('acessar páginas de compras online');
    await phone.press(/Express/);
    await phone.press('CONTINUAR');
    await phone.see('Meus Favoritos ;)');
    await phone.press('COMPRAR');
    await phone.see(/^Carrinho, 1 item,/);
    await phone.press('Ver zure');
    await phone.see('Você Pode Gostar');
    await phone.press('COMPRAR');
    await phone.see(/^Carrinho, 2 itens,/);
    await vi.waitFor(() => expect(bought()).toBe(2), 5000);
  }),
);
