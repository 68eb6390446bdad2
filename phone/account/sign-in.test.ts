import { platforms, signIn, withPhone } from '../journey';

test.each(platforms)('Ana signs in, opens the menu and signs out on %s', (platform) =>
  withPhone(platform, async (phone) => {
    await signIn(phone);
    await phone.press('acessar menu de opções');
    await phone.press('Sair');
    await phone.see('Entre ou cadastre-se');
  }),
);
