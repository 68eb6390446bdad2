import { platforms, withPhone } from '../journey';
import { openPartnerHome } from './openPartnerHome';

test.each(platforms)('Ana opens the partner programme from her prizes, and returns page by page (%s)', (platform) =>
  withPhone(platform, async (phone) => {
    await openPartnerHome(phone);
    await phone.see('12.345 orby');
    await phone.press(/^Trocar orby/);
    await phone.see('Prêmios para trocar');
    if (platform === 'android') phone.tell('hardwareBackPress');
    else await phone.press('Voltar');
    await phone.see('12.345 orby');
    if (platform === 'android') phone.tell('hardwareBackPress');
    else await phone.press('Voltar');
    await phone.see('Minhas Trocas');
  }),
);

test('the back button closes a page above the partner programme, which stays as it was', () =>
  withPhone('android', async (phone) => {
    await openPartnerHome(phone);
    await phone.press('Enviar orby');
    await phone.press('Enviar orby');
    await phone.type('CPF', '111.444');
    phone.openLink('/fale-conosco');
    await phone.see(/Entrar no chat$/);
    phone.tell('hardwareBackPress');
    await phone.see('Para quem você quer enviar orby?');
    phone.tell('hardwareBackPress');
    await phone.see(/^É muito fácil/);
  }));
