import { HOME, signIn, withPhone } from '../journey';

const GO_ON = 'checkout:select:payment:option:button:continue';

test('Ana orders dishes and follows them', () =>
  withPhone('android', async (phone) => {
    await signIn(phone);
    phone.openLink('/cozivo');
    await phone.press(/ Entrega Agendada\. /);
    await phone.press('CONTINUAR');
    await phone.press('Como funciona');
    await phone.see('Tempo de preparo');
    await phone.press(/^Fechar/);
    await phone.press('Continuar para encomendas');
    await phone.press('Festas');
    await phone.see('Coxinha de Frango');
    await phone.press('Comprar');
    await phone.press(/^Carrinho, 1 item/);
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
    await phone.see('Rotisserie');
    await phone.press('checkout:order-detail:button:follow');
    await phone.press('Ver Detalhes');
    await phone.see('ENTREGA EXPRESS');
  }));

test('going back stays within the page for dishes to order, until Ana wants to leave it', () =>
  withPhone('android', async (phone) => {
    await signIn(phone);
    phone.openLink('/cozivo-encomendas');
    const page = await phone.see('Rotisserie do Ruvena', ({ props }) => 'injectedJavaScript' in props);
    expect(page.props.injectedJavaScript).toContain('ORIGIN_PLATFORM=webview');
    phone.tell('hardwareBackPress');
    expect(phone.commands.at(-1)).toEqual(['RNCWebView', 'goBack']);
    await phone.press(/^Você deseja voltar para o início/);
    await phone.press('Confirmar');
    await phone.see(HOME);
  }));
