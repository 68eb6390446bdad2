import { signIn, withPhone } from '../journey';
import { showCode } from './showCode';

test('Ana hands her trolley over to the store', () =>
  withPhone(
    'ios',
    async (phone, { world }) => {
      await signIn(phone);
      await phone.press('acessar menu de opções');
      await phone.press(/QR/);
      await phone.press('Fechar');
      await showCode(phone, 'qr', JSON.stringify({ shopgo: true, storeId: 101 }));
      await phone.press('Continuar');
      await phone.see(/Avenida Paulista, 1578.* selecionado/);
      await phone.press('CONTINUAR');
      await phone.see('(11) 98142-7735');
      await phone.press('CONTINUAR');
      await phone.see('QR Code');
      world.tickets.confirm();
      await phone.press('Entreguei o carrinho');
      await phone.see('Tudo pronto!');
    },
    { ExpoCamera: { getCameraPermissionsAsync: async () => ({ granted: true }) } },
  ));
