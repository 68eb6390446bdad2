import { platforms, signIn, withPhone } from '../journey';

type Listener = (event: object) => void;

/** Native modules for push messages. */
function pushModules(launchedBy?: object) {
  const listeners = new Map<string, Listener>();
  const addListener = (event: string, listener: Listener) => {
    listeners.set(event, listener);
    return { remove: () => listeners.delete(event) };
  };
  const handled: object[] = [];
  const forgotten: string[] = [];
  let last = launchedBy ?? null;
  return {
    handled,
    forgotten,
    tell: async (event: string, details: object) => {
      await vi.waitFor(() => expect([...listeners.keys()]).toContain(event), 5000);
      listeners.get(event)!(details);
    },
    answers: {
      ExpoPushTokenManager: {
        getDevicePushTokenAsync: async () => 'phone-token',
        unregisterForNotificationsAsync: async () => void forgotten.push('token'),
        addListener,
      },
      ExpoNotificationPresenter: {
        getPresentedNotificationsAsync: async () => [],
        dismissAllNotificationsAsync: async () => void forgotten.push('messages'),
      },
      ExpoNotificationPermissionsModule: { requestPermissionsAsync: async () => ({ granted: true }) },
      ExpoNotificationsHandlerModule: {
        addListener,
        handleNotificationAsync: async (_: string, how: object) => void handled.push(how),
      },
      ExpoNotificationsEmitter: {
        addListener,
        getLastNotificationResponse: () => last,
        clearLastNotificationResponse() {
          last = null;
        },
      },
    },
  };
}

const message = (identifier: string, action: string) => ({
  date: 0,
  request: {
    identifier,
    content: { title: 'Seu pedido saiu', body: 'Chega hoje', data: { action: `https://a.test/${action}` } },
    trigger: null,
  },
});

test.each(platforms)('Ana receives push messages, opens one and uses the chat on %s', (platform) => {
  const { answers, handled, tell } = pushModules();
  return withPhone(
    platform,
    async (phone, { world }) => {
      await signIn(phone);
      await phone.see('3');
      await tell('onHandleNotification', { id: '1', notification: message('m1', 'fale-conosco') });
      await phone.see('4');
      await vi.waitFor(() =>
        expect(handled).toEqual([expect.objectContaining({ shouldShowBanner: true, shouldSetBadge: false })]),
      );
      await tell('onDidReceiveNotificationResponse', { notification: message('m1', 'fale-conosco') });
      await phone.press(/Entrar no chat$/);
      await phone.press('Meu pedido');
      await phone.see(/^Você acompanha cada pedido/);
      await phone.type('Digite aqui a sua mensagem', 'Onde tem loja?');
      await phone.press('Enviar Mensagem');
      await phone.see(/^Encontre a loja/);
      expect(world.push({ title: 'a', body: 'b' })).toBe(1);
    },
    answers,
  );
});

test('a sign-out removes the push token and messages from the phone', () => {
  const { answers, forgotten } = pushModules();
  return withPhone(
    'ios',
    async (phone) => {
      await signIn(phone);
      await phone.press('acessar menu de opções');
      await phone.press('Sair');
      await vi.waitFor(() => expect(forgotten).toEqual(['messages', 'token']), 5000);
    },
    answers,
  );
});

test('a message that starts the app opens its screen after the sign-in', () => {
  const { answers } = pushModules({ notification: message('m1', 'notificacoes') });
  return withPhone(
    'android',
    async (phone) => {
      await phone.press('Entre ou cadastre-se');
      await phone.type('CPF cadastrado', '52998224725');
      await phone.press('Entrar');
      await phone.type('Senha', 'Senha@123');
      await phone.press('Entrar');
      await phone.see('Uma loja nova perto de você');
    },
    answers,
  );
});
