import { platforms, withPhone } from '../journey';
import { openPartnerHome } from './openPartnerHome';

test.each(platforms)('Ana starts the tour of the partner programme from her account (%s)', (platform) =>
  withPhone(platform, async (phone) => {
    await openPartnerHome(phone);
    await phone.press(/^oi Ana/);
    await phone.press('Sobre a Orby');
    await phone.press('Regulamentos');
    await phone.see('Regulamento Ruvix');
    await phone.press('Voltar');
    await phone.press('Voltar');
    await phone.press('Tutorial de Ajuda');
    for (const legend of [/tocando no seu nome/, /^Seu saldo é a soma/, /^Encontre uma/, /^Todas as trocas/]) {
      await phone.see(legend);
      await phone.press('Próximo');
    }
    await phone.press('Como ganhar pontos');
  }),
);
