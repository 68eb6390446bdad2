import { signIn, withPhone } from '../journey';

test('Ana has her groceries brought to another address', () =>
  withPhone('android', async (phone, { world }) => {
    await signIn(phone);
    await phone.press('acessar páginas de compras online');
    await phone.press('Alterar endereço');
    await phone.press(/EDITAR Cadastral/);
    await phone.type(/^Complemento/, 'Apto 83');
    await phone.press('SALVAR ALTERAÇÃO');
    await phone.see('Avenida Paulista, 1578 Bela Vista - São Paulo/SP');
    await phone.press(/Express/);
    await phone.press('CONTINUAR');
    await vi.waitFor(() => expect(JSON.stringify(world.tracked)).toContain('entrega-express'), 10_000);
    const [home] = world.accounts.byCpf('52998224725')!.account.addresses;
    expect(home).toMatchObject({ name: 'Cadastral', complement: 'Apto 83', initialAddress: true });
  }));
