import { platforms, signIn, withPhone } from '../journey';

const ANA = '52998224725';

test.each(platforms)('Ana joins the partner programme, and verifies her new phone number (%s)', (platform) =>
  withPhone(platform, async (phone, { world }) => {
    const { orby } = world;
    orby.members.delete(ANA);
    await signIn(phone);
    phone.openLink('/meus-premios');
    await phone.press('Pular tutorial');
    await phone.press('Minhas Trocas');
    await phone.press('Ativar minha conta Orby');
    await phone.press('Continuar sem código');

    await phone.type(/^Celular/, '(11) 98765-4321');
    await phone.type(/^CEP/, '01310-100');
    await phone.press('Confirmar e continuar');
    await phone.press(/^Li e aceito o Regulamento/);
    await phone.press(/^Concordo em participar/);
    await phone.press('Criar minha conta Orby');
    await phone.see('Você recebeu um código para validar seu celular');
    await phone.type('Código de 6 dígitos', world.messages.at(-1)!.code!);
    await phone.press('Validar e continuar');
    await phone.see('Sua conta foi criada!');
    expect(orby.members.get(ANA)?.Phone_c).toBe('5511987654321');
  }),
);
