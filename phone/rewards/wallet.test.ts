import { signIn, withPhone } from '../journey';

test('Ana turns cashback into a voucher, once despite a lost response', () =>
  withPhone('android', async (phone, { world }) => {
    await signIn(phone);
    phone.openLink('/carteira-virtual');
    await phone.press('Resgatar vale compra');
    await phone.type('Qual valor você gostaria de resgatar?', '2000');
    world.faults.push({ path: 'POST /api/cashback/:brand/redeem', drop: true, times: 1 });
    await phone.press('Resgatar');
    await phone.see(/^O seu vale compra de R\$ 20,00 foi resgatado/);
    await phone.press('Entendi');
    await phone.press('Vale Compras Ruvena');
    await phone.see(/^Vale compra de R\$ 20\. Valor/);
    await phone.press('Ver todas');
    await phone.see('Últimos Lançamentos');
    await phone.see('- R$ 20,00');
    expect(world.cashback.balances.get('1001')).toBe(66.4);
  }));
