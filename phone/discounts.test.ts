import { platforms, signIn, withPhone } from './journey';

test.each(platforms)('Ana activates her offers on %s', (platform) =>
  withPhone(platform, async (phone, { world }) => {
    await signIn(phone);
    await phone.press('acessar descontos');
    await phone.press('Pular tutorial');
    await phone.see('Especiais para Você');
    await phone.press('Ativar todas ofertas');
    await phone.see('Todas as ofertas foram ativadas');
    expect(world.requests.filter((request) => /^POST .*\/promotion\/activate$/.test(request))).toHaveLength(1);
  }),
);
