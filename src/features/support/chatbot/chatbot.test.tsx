/*
 * Drives the chat through the store and through the drawn conversation, while the sandbox plays
 * the back-end. `openChat` and `say` dispatch like the screen does and wait until the loading
 * flags have fallen. The results are then compared in up to three places: the messages in the
 * store, the record on the device and the chats the sandbox holds. `letPass` rewrites the date of
 * that record, so expiry needs no waiting. A failure set with `sandbox.fail` has to be in place
 * before the request that it should hit.
 */
import { fireEvent, screen, within } from '@testing-library/react';

import { cleanChat } from '@/core/app/chatbotActions';
import { useAppSelector } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';
import { account } from '@/features/account';
import { fetchLoggedUser, removeLoggedUser } from '@/features/account/customer/actions';
import { screenReader } from '@/platform/screenReader/screenReader';
import { dayjs } from '@/utils/dayjs';

import { chatbot } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { addCpf, cleanCpf, initializeChat, sendMessage } from './actions';
import { CHAT_INFORMATIONS, type ChatInformations } from './chatInformations';
import { foldChatMessages } from './chatItems';
import { ConversationContainer } from './components/ConversationContainer';
import { selectChatbot } from './selectors';

const [ANA, BRUNO] = ['52998224725', '11144477735'];
const START = 'POST /api/chatbot/:brand/chats';
const SEND = 'POST /api/chatbot/:brand/chats/send-message';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, chatbot]);
const slice = () => app.state().chatbot;
/**
 * A message without text appears as its type, which is why a failure reads 'ERROR' in the expected
 * lists.
 */
const texts = () => slice().messages.map(({ message, messageType }) => message ?? messageType);
const stored = () => StorageService.getObject<ChatInformations>(CHAT_INFORMATIONS);
const chats = () => sandbox.world.chats.all;
const GREETING = 'Como posso ajudar você hoje?';

/**
 * The CPF is dispatched first because the saga selects it from the store when the chat starts.
 */
async function openChat(cpf = ANA) {
  app.dispatch(addCpf(cpf));
  app.dispatch(initializeChat());
  await vi.waitFor(() => expect(slice().loadingInitializeChat).toBe(false));
}
/**
 * Returns after a failed answer as well, so callers have to check the texts to see how it went.
 */
async function say(message: string) {
  app.dispatch(sendMessage({ message }));
  await vi.waitFor(() => expect(slice().loadingSendMessage).toBe(false));
}
/** Moves the customer's last message this far into the past. */
const letPass = async (minutes: number, seconds = 0) =>
  StorageService.setObject(CHAT_INFORMATIONS, {
    ...(await stored()),
    date: dayjs().subtract(minutes, 'minute').subtract(seconds, 'second').format(),
  });

// 'lost' has no message before it and is dropped. 'x' joins 'a'. The empty text is dropped without
// closing 'a', so 'y' and the action land there too. The entry without an operator becomes a USER
// line.
test('options and actions are attached to the message before them', () => {
  const bot = (message: string, messageType: string) => ({ message, messageType, messageOperator: 'bot' });
  const items = [
    bot('lost', 'OPTION'),
    bot('a', 'TEXT'),
    bot('x', 'OPTION'),
    bot('', 'TEXT'),
    bot('y', 'OPTION'),
    bot('Doubt', 'ACTION'),
    { message: 'mine', messageType: 'TEXT' },
  ];
  expect(foldChatMessages(items)).toEqual([
    { ...bot('a', 'TEXT'), options: [items[2], items[4]], action: 'Doubt' },
    { message: 'mine', messageType: 'USER' },
  ]);
});

test('a chat can be reopened after a restart until it expires, but never with another CPF', async () => {
  await openChat();
  await say('Meus descontos');
  const conversation = [GREETING, 'Meus descontos', expect.stringMatching(/^Você tem ofertas/)];
  expect(texts()).toEqual(conversation);

  // Reopening the screen keeps the messages and sends no request.
  app.dispatch(cleanCpf());
  await openChat();
  // The three requests are the start, the opening message and 'Meus descontos'; the second opening
  // adds none.
  expect([texts(), sandbox.requests('/chats')]).toEqual([conversation, expect.objectContaining({ length: 3 })]);

  // Simulates a restart, after which the back-end returns the history.
  await letPass(29, 55);
  // `cleanChat` removes the record from the device too. It is kept here and put back, so that only
  // the store is empty, as after a restart.
  const kept = await stored();
  app.dispatch(cleanChat());
  await vi.waitFor(async () => expect(await stored()).toBeNull());
  await StorageService.setObject(CHAT_INFORMATIONS, kept);
  await openChat();
  // One chat in the sandbox proves that the old one was reopened. The customer's line comes back
  // typed as USER.
  expect([texts(), slice().messages[1]!.messageType, chats()]).toEqual([
    conversation,
    'USER',
    expect.objectContaining({ length: 1 }),
  ]);

  // Five seconds less than 30 minutes was still in time, but 30 minutes are not: a second chat
  // starts, although the old messages are still in the store.
  await letPass(30);
  await openChat();
  expect([texts(), chats()]).toEqual([[GREETING], expect.objectContaining({ length: 2 })]);

  // The record of Ana's fresh chat is on the device at this point. It must go even though Bruno's
  // own start fails and stores nothing.
  sandbox.fail(START, { status: 503, times: 1 });
  await openChat(BRUNO);
  expect([texts(), slice().welcomeText, await stored()]).toEqual([['ERROR'], '', null]);
});

test("a late answer doesn't appear in the next customer's chat", async () => {
  await openChat();
  // Holds the answer back long enough for the other customer's chat to open first.
  sandbox.fail(SEND, { holdMs: 300, times: 1 });
  app.dispatch(sendMessage({ message: 'Meu pedido' }));
  // The first of the two requests fetched the opening messages, so the second shows that Ana's
  // message is under way.
  await vi.waitFor(() => expect(sandbox.requests('send-message')).toHaveLength(2));
  await openChat(BRUNO);
  // A cancelled send reports neither success nor failure, so the new conversation has to clear the
  // flag.
  expect(slice().loadingSendMessage).toBe(false);
  await sandbox.answered();
  expect(texts()).toEqual([GREETING]);
});

test('a new chat starts if the back-end has deleted the old one', async () => {
  await StorageService.setObject(CHAT_INFORMATIONS, {
    cpf: ANA,
    chatId: 'gone',
    accessId: 'a',
    date: dayjs().format(),
  });
  // A 503 doesn't mean that the chat is gone, so the stored id must survive for another try.
  sandbox.fail(START, { status: 503, times: 1 });
  await openChat();
  expect([texts(), (await stored())?.chatId]).toEqual([['ERROR'], 'gone']);
  // This time 'gone' itself is refused, and the id of the new chat replaces it on the device.
  await openChat();
  expect([texts(), (await stored())?.chatId]).toEqual([[GREETING], chats()[0]!.id]);
});

test('a chat whose start has failed is started again', async () => {
  // The start request succeeds and the one for the opening messages fails, so nothing is stored.
  sandbox.fail(SEND, { status: 500, times: 1 });
  await openChat();
  expect(texts()).toEqual(['ERROR']);
  await openChat();
  expect(texts()).toEqual([GREETING]);
});

test('messages go to a new chat once a closed one has expired', async () => {
  await openChat();
  // After 20 minutes the chat still counts as open on the device, so both messages go to the chat
  // that the back-end has closed.
  await letPass(20);
  const before = await stored();
  chats()[0]!.hasEnded = true;
  await say('Oi');
  await say('Oi?');
  expect(texts()).toEqual([GREETING, 'Oi', 'ERROR', 'Oi?', 'ERROR']);
  // Only an answer extends the chat's time.
  expect(await stored()).toEqual(before);

  // The record is now too old, so the next message starts a second chat before it is sent.
  await letPass(30);
  await say('Onde tem loja?');
  expect(texts().at(-1)).toMatch(/^Encontre a loja/);
  expect(await stored()).toMatchObject({ chatId: chats()[1]!.id, cpf: ANA });
  const { date } = (await stored())!;
  // The answer has renewed the date, which was 30 minutes old just before.
  expect(dayjs().diff(date, 'second')).toBeLessThan(30);
});

test('a sign-out removes the chat from the device', async () => {
  await app.signIn();
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(app.state().user.user?.cpf).toBe(ANA));
  await openChat('');
  expect([slice().welcomeText, (await stored())?.cpf]).toEqual([expect.stringMatching(/^Olá, Ana!/), ANA]);
  // No `cleanChat` is dispatched here: the sign-out alone has to clear the device, the messages
  // and the greeting.
  app.dispatch(removeLoggedUser());
  await vi.waitFor(async () => expect(await stored()).toBeNull());
  expect([texts(), slice().welcomeText]).toEqual([[], '']);
});

test("the customer's text shows unchanged, and after a failure the options are enabled again", () => {
  const onOptionPress = vi.fn();
  const option = { id: 'o', message: 'Meu <b>pedido</b>' };
  // The newest TEXT message is the second one. The three lines after it must not take its place,
  // or its options would stay disabled.
  const messages = [
    { id: '1', message: 'Antes', messageType: 'TEXT', options: [{ id: 'p', message: 'Velha' }] },
    { id: '2', message: 'Em <b>Meus Pedidos</b>', messageType: 'TEXT', options: [option], action: 'Register' },
    { message: '<3 chatbot:name', messageType: 'USER' },
    { messageType: 'ERROR' },
    { message: 'unknown', messageType: 'VIDEO' },
  ];
  const draw = (isBusy: boolean, isLoggedFlow: boolean) =>
    app.draw(
      <ConversationContainer
        {...{ messages, onOptionPress, isLoggedFlow }}
        welcomeText="Olá!"
        loadingInitializeChat={false}
        loadingSendMessage={isBusy}
      />,
    );
  const { unmount } = draw(true, true);
  fireEvent.click(screen.getByRole('button', { name: 'Meu pedido' }));
  expect(onOptionPress).not.toHaveBeenCalled();
  // A signed-in customer gets no link to sign up.
  expect(screen.queryByText('acesse aqui')).toBeNull();
  expect(screen.getByText('<3 chatbot:name')).toBeTruthy();
  expect(screen.queryByText('unknown')).toBeNull();
  unmount();

  // The same messages for a guest who isn't waiting for an answer: 'Register' now has a screen to
  // open, so the link appears.
  draw(false, false);
  expect(screen.getByText('acesse aqui')).toBeTruthy();
  for (const name of ['Velha', 'Meu pedido']) fireEvent.click(screen.getByRole('button', { name }));
  // 'Velha' belongs to an older message and stays disabled. The other option reports its text with
  // the markup.
  expect(onOptionPress.mock.calls).toEqual([[option.message]]);
});

test('screen readers announce that a message has failed', async () => {
  vi.spyOn(screenReader, 'isEnabled').mockResolvedValue(true);
  const heard: (string | null)[] = [];
  // Notes the label of the element due to get the focus, then calls `then` as if the focus had
  // moved.
  vi.spyOn(screenReader, 'focus').mockImplementation((view, then) => {
    heard.push((view() as unknown as HTMLElement).getAttribute('aria-label'));
    then();
  });
  const Chat = () => <ConversationContainer {...useAppSelector(selectChatbot)} onOptionPress={() => {}} />;
  app.draw(<Chat />);
  await openChat();
  // Set only after the chat is open, because the opening uses the same request and would fail
  // instead.
  sandbox.fail(SEND, { status: 503, times: 1 });
  await say('Oi');
  await vi.waitFor(() => expect(heard.at(-1)).toBe('Serviço indisponível no momento.'));
  // Browsers have no such focus, and read out a log instead.
  expect(within(screen.getByRole('log')).getByRole('button', { name: heard.at(-1)! })).toBeTruthy();
});
