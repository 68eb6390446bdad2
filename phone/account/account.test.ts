import { HOME, platforms, withPhone } from '../journey';

test.each(platforms)('a newcomer signs up, and changes the phone number, on %s', (platform) =>
  withPhone(platform, async (phone, { world }) => {
    await phone.press('Entre ou cadastre-se');
    await phone.type('CPF cadastrado', '12345678909');
    await phone.press('Entrar');
    await phone.type(/^Nome conforme/, 'Rita');
    await phone.type(/^Sobrenome/, 'Prado');
    await phone.type(/^Data/, '09051990');
    await phone.press('Continuar');
    await phone.type('signup:email:field', 'rita@example.com');
    await phone.type('signup:email-confirmation:field', 'rita@example.com');
    await phone.type('signup:cellphone:field', '11981234567');
    await phone.type('signup:password:field', 'Segura#2024');
    await phone.type('signup:password-confirm:field', 'Segura#2024');
    await phone.press(/^Li e aceito/);
    await phone.press('Finalizar Cadastro');
    await phone.press('Pular tutorial');
    await phone.press('Entendi');
    await phone.see(HOME);

    await phone.press('acessar menu de opções');
    await phone.press('Meus Dados');
    await phone.type(/^Celular/, '21981112233');
    await phone.press('SALVAR');
    await phone.see('Insira o código de 6 dígitos');
    const code = await vi.waitFor(() => {
      const sms = world.messages.find(({ kind }) => kind === 'sms');
      expect(sms).toBeDefined();
      return sms!.code!;
    });
    await phone.type('Insira o código de 6 dígitos', code);
    await phone.see('Cadastro Alterado com Sucesso');
    expect(world.accounts.byCpf('12345678909')?.phones).toMatchObject([{ prefix: '21', phoneNumber: '981112233' }]);
  }),
);

test('a forgotten password is replaced by SMS, and the new one opens the account', () =>
  withPhone('android', async (phone, { world }) => {
    await phone.press('Entre ou cadastre-se');
    await phone.type('CPF cadastrado', '52998224725');
    await phone.press('Entrar');
    await phone.press('Esqueci minha senha');
    await phone.press('Continuar');
    await phone.see('Insira o código de 6 dígitos');
    await phone.type('Insira o código de 6 dígitos', world.messages[0]!.code!);
    await phone.press('Continuar');
    await phone.type('Insira a nova senha', 'Nova#2468');
    await phone.type('Confirme a nova senha', 'Nova#2468');
    await phone.press('Continuar');
    await phone.press('Pular tutorial');
    await phone.see(HOME);
  }));
