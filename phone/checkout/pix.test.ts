import { signIn, withPhone } from '../journey';

const GO_ON = 'checkout:select:payment:option:button:continue';

test('Ana pays by Pix in the app of her bank and comes back to an order that is paid', () => {
  const copied: string[] = [];
  const setStringAsync = async (text: string) => copied.push(text) > 0;
  return withPhone(
    'ios',
    async (phone, { world }) => {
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
      await phone.press('Pix');
      await phone.press(GO_ON);
      await phone.press('Finalizar Pedido');

      await phone.press('Copiar Código');
      await phone.see('Seu codigo Pix foi copiado com sucesso!');
      expect(copied).toEqual([world.pix.payments[0]!.code]);
      await vi.waitFor(() => expect(world.live.topics().some((topic) => topic.includes('/pix-'))).toBe(true), 5000);
      phone.tell('appStateDidChange', { app_state: 'background' });
      await vi.waitFor(() => expect(world.live.topics()).toEqual([]), 5000);
      world.pix.report('PAID');
      phone.tell('appStateDidChange', { app_state: 'active' });
      await phone.see('Pronto!');
      await phone.see(/Vendido e entregue por/);
    },
    { ExpoClipboard: { setStringAsync } },
  );
});
