import { signIn, withPhone } from '../journey';

test('Ana opens a special, a department and what she always buys', () =>
  withPhone('ios', async (phone) => {
    await signIn(phone);
    await phone.press('acessar páginas de compras online');
    await phone.press(/Express/);
    await phone.press('CONTINUAR');
    await phone.press('Hoje tem churrasco');
    await phone.press('Bebidas');
    await phone.see('Cervejas');
    await phone.press('Voltar');
    await phone.press('Mercearia');
    await phone.see('Arroz Agulhinha Tipo 1 Campo Belo');
    await phone.press('Voltar');
    await phone.press('Já comprei');
    await phone.see('Frutas');
  }));
