import { signIn, withPhone } from '../journey';

const GO_ON = 'checkout:select:payment:option:button:continue';
const CONCLUDE = 'checkout:order-summary:button:conclude';

test('Ana gives a new mobile number, orders what is in her cart and follows the order', () =>
  withPhone('android', async (phone, { world }) => {
    const ana = world.accounts.byCpf('52998224725')!;
    await signIn(phone);
    phone.openLink('/produto/5021');
    await phone.press(/Agendada\. /);
    await phone.press('CONTINUAR');
    await phone.press('checkout:product:product-detail:icon-plus');
    await phone.press(/^Carrinho, Um item|^Carrinho, 1 item/);
    await phone.press('checkout:card:button:setTime');
    await phone.press(/10h00 às 12h00/);
    await phone.press('Confirmar agendamento');
    await phone.see(/ - 10h00 às 12h00$/);
    await phone.press('checkout:cart:footer:proceed-to-payment');
    await phone.press('Visa, final 4821');
    await phone.press(GO_ON);
    await phone.type('Digite o código de segurança', '737');
    await phone.see('737');
    await phone.press('CONTINUAR');
    await phone.see(/^1x de R\$/);
    await phone.press('checkout:purchase:summary:button:continue');

    await phone.type('checkout:order-summary:cellphone', '11988776655');
    await phone.press('checkout:order-summary:button:cellphone');
    await phone.see('Número alterado!');
    expect(ana.phones.map(({ phoneNumber }) => phoneNumber)).toContain('988776655');
    await phone.press(CONCLUDE);

    await phone.see('Pronto!');
    await phone.see(/10h00 às 12h00$/);
    await phone.press('Acompanhar pedido');
    await phone.see(`Pedido ${world.orders.all[0]!.groupId}`);
    expect(world.orders.all[0]!.payments).toMatchObject([{ name: 'Visa' }]);
  }));
