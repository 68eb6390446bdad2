import { platforms, signIn, withPhone } from '../journey';

test.each(platforms)('Ana saves a card on %s', (platform) =>
  withPhone(platform, async (phone, { world }) => {
    await signIn(phone);
    await phone.press('acessar menu de opções');
    await phone.press('Cartões Salvos');
    await phone.see('Visa, final 4821');
    await phone.press('+ ADICIONAR CARTÃO');
    await phone.type('Digite o número do cartão', '4539578763621486');
    await phone.type('Digite a data de expiração', `08${String(new Date().getFullYear() + 3).slice(-2)}`);
    await phone.type('Digite o código de segurança', '737');
    // On the back of the card's picture.
    await phone.see('737');
    await phone.press('CONTINUAR');
    await phone.see('final 1486');
    expect(world.safeCards.get('1001')).toHaveLength(4);
  }),
);
