import { signIn, withPhone } from '../journey';

const GO_ON = 'checkout:select:payment:option:button:continue';

test('Ana collects cold beer at a store', () =>
  withPhone('ios', async (phone) => {
    await signIn(phone);
    phone.openLink('/samehour');
    await phone.press(/ Razovu & Vedaze\. /);
    await phone.press(/Pinheiros.* Retire /s);
    await phone.see('Endereço para retirada:');
    await phone.press('CONTINUAR');
    await phone.press('Zure vendidos');
    await phone.press(/Presunto Cozido/);
    await phone.press('+2');
    await phone.press(/Carrinho, 2 itens/);
    await phone.press('checkout:card:button:setTime');
    await phone.press(/\d\dh00 às \d\dh00/);
    await phone.press('Confirmar agendamento');
    await phone.see(/ - \d\dh00 às \d\dh00$/);
    await phone.press('checkout:cart:footer:proceed-to-payment');
    await phone.press('Visa, final 4821');
    await phone.see(GO_ON, ({ props }) => !(props.accessibilityState as { busy?: boolean }).busy);
    await phone.press(GO_ON);
    await phone.type('Digite o código de segurança', '737');
    await phone.see('737');
    await phone.press('CONTINUAR');
    await phone.see(/^1x de R\$/);
    await phone.press('Continuar');
    await phone.press('checkout:order-summary:button:conclude');
    await phone.see('Cerveja Gelada');
    await phone.see('Razovu & Vedaze');
    await phone.press('checkout:order-detail:button:follow');
    await phone.press('Ver Detalhes');
    await phone.see('RECEBEMOS SEU PEDIDO');
  }));

test('Ana goes from store to store, and finds in each what she left in its cart', () =>
  withPhone('android', async (phone) => {
    await signIn(phone);
    phone.openLink('/produto/5021');
    await phone.press(/Agendada\. /);
    await phone.press('CONTINUAR');
    await phone.press('checkout:product:product-detail:icon-plus');
    await phone.see(/^Carrinho, 1 item/);

    phone.openLink('/samehour');
    await phone.press(/Express\. /);
    await phone.press('CONTINUAR');
    await phone.press('Zure vendidos');
    await phone.press(/Presunto Cozido/);
    await phone.press('+2');
    await phone.see(/^Carrinho, 2 itens/);
    for (const below of ['Filtrar', 'Promoções', 'Escolha um modo de entrega:']) {
      phone.tell('hardwareBackPress');
      await phone.see(below);
    }

    // Changing the shop closes its product pages: "Adicionar" there would fill the other shop's cart.
    await phone.press('acessar páginas de compras online');
    await phone.press(/Agendada\. /);
    await phone.press('CONTINUAR');
    await phone.see(/^Carrinho, 1 item/);
    phone.openLink('/samehour');
    await phone.press(/Express\. /);
    await phone.press('CONTINUAR');
    await phone.see(/^Carrinho, 2 itens/);
  }));
