import { signIn, withPhone } from '../journey';

const GO_ON = 'checkout:select:payment:option:button:continue';

test('Ana buys a red wine with the campaign’s stamps', () =>
  withPhone('android', async (phone) => {
    await signIn(phone);
    await phone.press('acessar menu de opções');
    await phone.press('Adega');
    await phone.see(/Agendada\. Grátis/);
    await phone.press('CONTINUAR');
    await phone.press('VER TODOS: Tintos');
    await phone.see('Filtrar');
    await phone.press(/Malbec/);
    await phone.press('checkout:product:product-detail:icon-plus');
    await phone.press(/Carrinho, 1 item/);
    await phone.press('checkout:card:button:setTime');
    await phone.press(/\d\dh00 às \d\dh00/);
    await phone.press('Confirmar agendamento');
    await phone.see(/ - \d\dh00 às \d\dh00$/);
    await phone.press('checkout:cart:footer:proceed-to-payment');
    await phone.see('BEBA COM MODERAÇÃO');
    await phone.press('Quero');
    await phone.press('Visa, final 4821');
    await phone.see(GO_ON, ({ props }) => !(props.accessibilityState as { busy?: boolean }).busy);
    await phone.press(GO_ON);
    await phone.type('Digite o código de segurança', '737');
    await phone.see('737');
    await phone.press('CONTINUAR');
    await phone.see(/^1x de R\$/);
    await phone.press('Continuar');
    await phone.press('checkout:order-summary:button:conclude');
    await phone.press('checkout:order-detail:button:follow');
    await phone.press('Ver Detalhes');
    await phone.see('RECEBEMOS SEU PEDIDO');
  }));
