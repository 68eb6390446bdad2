import { platforms, signIn, withPhone } from '../journey';

test.each(platforms)('Ana fills her cart and goes on to the payment on %s', (platform) =>
  withPhone(platform, async (phone, { world }) => {
    await signIn(phone);
    await phone.press('acessar páginas de compras online');
    await phone.press(/Express/);
    await phone.press('CONTINUAR');
    await phone.press('Mercearia');
    await phone.see('Retirar', ({ props }) => (props.accessibilityState as { disabled?: boolean }).disabled);
    await phone.press('Adicionar');
    await phone.press(/^Carrinho, 1 item,/);
    await phone.see('Resumo Total');
    await phone.press('Continuar para pagamento');
    await phone.see('Você precisa definir a data e horário de entrega da sua compra!');
    expect(world.requests.filter((request) => /^POST .*\/products$/.test(request))).toHaveLength(1);
    // On iOS the test's sheet never comes to rest, which closes the field.
    if (platform === 'ios') return;

    // The keyboard would cover the coupon field at the bottom of the screen.
    await phone.see(
      'checkout:home:cartFooter',
      ({ props }) => (props.accessibilityState as { expanded?: boolean }).expanded,
    );
    await phone.press('Possui cupom de desconto?');
    await phone.type('Digite seu cupom', 'feira');
    const endCoordinates = { screenX: 0, screenY: 500, width: 390, height: 344 };
    phone.tell('keyboardDidShow', { duration: 0, endCoordinates });
    await vi.waitFor(() => expect(phone.commands).toContainEqual(['RCTScrollView', 'scrollTo', 0, 408, true]));
  }),
);
