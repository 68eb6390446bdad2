import { HOME, signIn, withPhone } from '../journey';
import { showCode } from './showCode';

test('Ana scans beer, has it approved, pays with a saved card, and gets a receipt', () =>
  withPhone(
    'android',
    async (phone, { world }) => {
      await signIn(phone);
      const before = world.scanPurchases.all.length;
      await phone.press('acessar menu de opções');
      await phone.press('Leitor QR Code');
      await phone.press('Fechar');
      await showCode(phone, 'qr', JSON.stringify({ storeId: 101, extensionId: null }));
      await phone.press('Pular');
      await phone.press('Leitor de código de barras');
      await phone.see(/^Aponte a câmera do celular para o código de barras/);
      await showCode(phone, 'ean13', world.products.byId(7041)!.ean);
      await phone.press('Entendi');
      await phone.press(/^Ver carrinho/);
      await phone.press('Continuar para pagamento');

      await phone.press('Escanear');
      await showCode(phone, 'qr', "{'storeId': 101, 'brand': 'ru', 'id': 'bebidas-paulista-7f3a'}");
      await phone.see(/^Sacolinhas/);
      await phone.press('Continuar');
      await phone.press(/^Visa/);
      await phone.type('Digite o código cvv', '123');
      await phone.press('Continuar');
      await phone.press('Finalizar pagamento');

      await phone.see('Para finalizar');
      await phone.press('Escanear');
      await showCode(phone, 'qr', 'saida-paulista-91c2');
      await phone.see('Pedido Finalizado');
      phone.tell('hardwareBackPress');
      await phone.see(HOME);
      expect(world.scanPurchases.all).toHaveLength(before + 1);
    },
    { ExpoCamera: { getCameraPermissionsAsync: async () => ({ granted: true }) } },
  ));
