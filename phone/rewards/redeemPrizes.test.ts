import { signIn, withPhone } from '../journey';

const ANA = '52998224725';

test('Ana redeems two tickets, once despite a lost response, and cancels a coffee maker', () =>
  withPhone('android', async (phone, { world }) => {
    await signIn(phone);
    phone.openLink('/carteira-virtual');
    await phone.press('Vale Compras Ruvena');
    await phone.press(/^Par de ingressos de cinema/);
    await phone.see(/^Data de resgate: \d+ de \S+ de \d{4}$/);
    await phone.press('Resgatar novamente');
    await phone.press('Adicionar');
    await phone.see('3.000 estrelas');
    world.faults.push({ path: 'POST /api/my-prizes/graphql', drop: true, times: 1 });
    await phone.press('Resgatar');
    await phone.see(/^Prêmios resgatados com sucessos/);
    await phone.press('Entendi');
    expect(world.orby.balances.get(ANA)).toBe(9345);

    await phone.press(/^Cafeteira/);
    await phone.press('Cancelar');
    await phone.press(/Resgatei por engano/);
    await phone.press('Sim');
    await phone.see(/^Cancelamento confirmado/);
    await phone.press('ENTENDI');
    expect(world.orby.balances.get(ANA)).toBe(12_145);
    await phone.see(/^Carteira Digital/);
  }));
