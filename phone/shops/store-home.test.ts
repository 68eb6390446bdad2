import { signIn, withPhone } from '../journey';

test('Ana finds the shop’s home, and what it leads to', () =>
  withPhone('android', async (phone) => {
    await signIn(phone);
    await phone.press('acessar páginas de compras online');
    await phone.press(/Express/);
    await phone.press('CONTINUAR');
    await phone.see('Despensa cheia: leve 3, pague 2');
    await phone.see('Hortifrúti');
    await phone.press('O que você busca?');
    await phone.see('Pesquisar...');
  }));
