import { platforms, signIn, withPhone } from './journey';

test.each(platforms)('Ana fills her cart and goes on to the payment on %s', (platform) =>
  withPhone(platform, async (phone, { world }) => {
    await signIn(phone);
    await phone.press('acessar páginas de compras online');
    await phone.press(/Express/);
    await phone.press('CONTINUAR');
    await phone.press('Mercearia');
    await phone.press('Adicionar');
    await phone.press(/^Carrinho, 1 item,/);
    await phone.see('Resumo Total');
    await phone.press('Continuar para pagamento');
    await phone.see('Você precisa definir a data e horário de entrega da sua compra!');
    expect(world.requests.filter((request) => /^POST .*\/products$/.test(request))).toHaveLength(1);
  }),
);
