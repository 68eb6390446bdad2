import { signIn, withPhone } from '../journey';

/** Returns the cookie that a page's script sets. */
function cookieOf(script: string, origin: string) {
  const document = { cookie: '' };
  const window = { ReactNativeWebView: { postMessage() {} } };
  // oxlint-disable-next-line typescript/no-implied-eval -- as the phone's web view does
  new Function('document', 'window', 'location', script)(document, window, { origin });
  return document.cookie;
}

test('the page of a scheduled purchase gets the token, and no other site does', () =>
  withPhone('android', async (phone, { world }) => {
    const order = world.orders.all[0]!;
    await signIn(phone);
    phone.openLink(`/compra-programada/${order.baseId}`);
    const page = await phone.see('Compra Programada', ({ name }) => name === 'RNCWebView');
    const { uri } = (page.props.newSource ?? page.props.source) as { uri: string };
    expect(uri).toMatch(new RegExp(`/compra-programada\\?orderId=${order.baseId}$`));
    const script = page.props.injectedJavaScript as string;
    expect(decodeURIComponent(cookieOf(script, new URL(uri).origin))).toMatch(
      /^USER_TOKENS=\{"access_token":"\w+","expires_in":"3600"\}; path=\/; expires=.+ GMT$/,
    );
    expect(cookieOf(script, 'https://other.example')).toBe('');

    phone.tell('hardwareBackPress');
    await phone.press('Confirmar');
    await phone.see('Escolha um modo de entrega:');

    phone.openLink(`/compra-programada/${order.baseId}/explanation`);
    await phone.press('EU QUERO');
    await phone.type('Nome da Compra Programada', 'Feira');
    await phone.press('CONTINUAR');
    await phone.see(order.lines[0]!.product.name);
    await phone.press('CONTINUAR');
    await phone.see('Endereço');
  }));
