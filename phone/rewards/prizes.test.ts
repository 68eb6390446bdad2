import { HOME, signIn, withPhone } from '../journey';

test('Ana sees her points, the tour of the prizes and what a mission earns', () =>
  withPhone('android', async (phone, { world }) => {
    await signIn(phone);
    await phone.press('Exibir pin code');
    await phone.see('481001');
    await phone.press(/^Seu saldo: 12.345 orby/);
    await phone.see('Temos novidade para você Ruvix.');
    await phone.press('Próximo');
    await phone.press('Próximo');
    await phone.press('Finalizar');
    await phone.press(/^Compre 2 pacotes de café/);
    await phone.see(/^Leve 2 pacotes de café torrado/);
    await phone.press('Fechar');

    world.faults.push({ path: 'GET /api/orby/app/v3/orby/members/:cpf/pointBalances/', status: 503 });
    await phone.press('Ganhe no Ruvena');
    await phone.see('Missão do mês:');
    phone.tell('hardwareBackPress');
    // The points stay, as long as they were known once.
    await phone.see('12.345 orby');
    world.faults.length = 0;
    phone.tell('hardwareBackPress');
    await phone.see(HOME);
    await phone.see(/^Seu saldo: 12.345 orby/);
  }));
