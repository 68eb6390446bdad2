import { platforms, withPhone } from '../journey';
import { openPartnerHome } from './openPartnerHome';

test.each(platforms)('Ana reads her statement and the expiry dates, and opens the help centre (%s)', (platform) =>
  withPhone(platform, async (phone) => {
    await openPartnerHome(phone);
    await phone.see('oi, Ana 👋');
    await phone.press(/^Seu saldo é 12\.345 orby/);
    await phone.see('Histórico de atividades');
    await phone.press('Carregar zure');
    await phone.see(/^24 de 30/);
    await phone.press(/^Próximo vencimento em/);
    await phone.see('Próxima expiração');
    await phone.press(/^Precisa de ajuda/);
    await phone.see('Central de Ajuda Orby');
    await phone.press('Voltar');
    await phone.see('Próxima expiração');
    await phone.press('Voltar');
    await phone.press('Recolher saldo');
    await phone.press('Voltar');
    await phone.see('Explorar prêmios');
  }),
);
