import { signIn, withPhone } from '../journey';

test('a link leads Ana to her invitation, which she shares', async () => {
  const shared: string[] = [];
  const ShareModule = {
    share: async ({ message }: { readonly message: string }) => {
      shared.push(message);
      return { action: 'sharedAction' };
    },
  };
  await withPhone(
    'android',
    async (phone) => {
      await signIn(phone);
      phone.openLink('/convide-e-ganhe/compartilhar');
      await phone.see('Seu código para convidar A M I G O 0 1 0 0 1');
      await phone.press('Compartilhar Código');
      await vi.waitFor(() => expect(shared).toEqual([expect.stringContaining('AMIGO01001')]));
      await phone.press(/^Você tem R\$ 40,00 em vale compras/);
      await phone.see('Bruno fez a primeira compra com seu código.');
    },
    { ShareModule },
  );
});
