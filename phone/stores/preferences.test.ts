import { HOME, platforms, signIn, withPhone } from '../journey';

test.each(platforms)('Ana changes her preferences for the tills on %s', (platform) =>
  withPhone(platform, async (phone, { world }) => {
    await signIn(phone);
    phone.openLink('/minhas-preferencias');
    await phone.press(/NÃO/);
    await phone.press('SALVAR ALTERAÇÕES');
    await phone.see('Suas preferências foram salvas.');
    await phone.see(HOME);
    expect(world.requests).toContain('POST /api/mob/checkout-ruvix/');
  }),
);
