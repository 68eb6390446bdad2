import { signIn, withPhone } from '../journey';

const GO_ON = 'checkout:select:payment:option:button:continue';

test('Ana pays what is in her cart with a saved card', () =>
  withPhone('android', async (phone) => {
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
    await phone.see('Quer usar seu vale compras?');
    await phone.see(/^1x de R\$/);
  }));
