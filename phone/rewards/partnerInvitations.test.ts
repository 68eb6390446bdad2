import { platforms, withPhone } from '../journey';
import { openPartnerHome } from './openPartnerHome';

test.each(platforms)(
  'Ana learns what her points are worth at the till, and copies her code for friends (%s)',
  (platform) => {
    const copied: string[] = [];
    const setStringAsync = async (text: string) => copied.push(text) > 0;
    return withPhone(
      platform,
      async (phone) => {
        await openPartnerHome(phone);
        await phone.press(/^Orby no Caixa/);
        await phone.see('R$ 10,00');
        await phone.see('Informe o seu CPF no começo da compra.');
        await phone.press('Voltar');

        await phone.press('Explorar prêmios');
        await phone.press(/^Indique amigos/);
        await phone.see('Suas indicações (2/10)');
        await phone.press('Copiar');
        await phone.see('Copiado');
        expect(copied).toEqual(['ANA10']);
        await phone.press('Voltar');
        await phone.see('Explorar');
      },
      { ExpoClipboard: { setStringAsync } },
    );
  },
);
