import { HOME, platforms, signIn, withPhone } from '../journey';

test.each(platforms)('Ana takes the tour of the home and activates an offer in its details on %s', (platform) =>
  withPhone(platform, async (phone, { world }) => {
    await signIn(phone);
    phone.openLink('/tutorial');
    await phone.press('Próximo');
    await phone.press('Próximo');
    await phone.press('Próximo');
    await phone.press('Finalizar');
    await phone.see(HOME);
    await phone.press(/Até \d+% OFF$/);
    await phone.press('Pular tutorial');
    await phone.press('Detalhes');
    await phone.see('Produtos da promoção');
    world.faults.push({ path: 'POST /api/guided-purchase/:brand/promotion/:id/activate', status: 410, times: 1 });
    await phone.press('ATIVAR OFERTA');
    await phone.see('Promoção Expirada');
    await phone.press('ATIVAR OFERTA');
    await phone.see('Ativado');
  }),
);
