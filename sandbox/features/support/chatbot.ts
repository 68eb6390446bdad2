/*
 * Runs a chat assistant that answers by keyword. Opening a chat creates it or resumes a known one,
 * and each later message is matched against an ordered list of patterns whose reply is added to
 * the chat. Chats are kept on the world, so their expiry time and end can be controlled from
 * outside this feature. A reply travels as separate items: its text, then the options, then the
 * screen to open.
 */
import { randomUUID } from 'node:crypto';

import { names } from '../../data/brands.ts';
import { type Feature, ok } from '../../routes.ts';
import { textOf } from '../../rules.ts';

interface Item {
  readonly id: string;
  readonly message: string;
  readonly messageType: 'TEXT' | 'OPTION' | 'ACTION';
  /**
   * Set to "bot" on the assistant's items and absent on the customer's own.
   */
  readonly messageOperator?: string;
}

interface Chat {
  readonly id: string;
  /**
   * Must accompany the chat's id when a chat is resumed.
   */
  readonly accessId: string;
  readonly messages: Item[];
  /**
   * Once true, send-message answers with chat.ended and records nothing more.
   */
  hasEnded: boolean;
}

declare module '../../routes.ts' {
  interface World {
    chats: {
      /** Time until a chat expires, as sent to the app. */
      minutesToExpire: number;
      readonly all: Chat[];
    };
  }
}

interface Reply {
  /** May contain simple HTML. */
  readonly text: string;
  readonly options?: readonly string[];
  /** Code of the screen that the app opens. */
  readonly action?: string;
}

const more = ['Sim, ajudou', 'Preciso de outra coisa'];
/**
 * Sent back as messages, the first three match a keyword below; "Outras dúvidas" matches none and
 * gets the fallback reply.
 */
const topics = ['Meus descontos', 'Encontrar uma loja', 'Esqueci minha senha', 'Outras dúvidas'];

/** Replies by a keyword in the customer's message. */
const replies: readonly (readonly [word: RegExp, reply: Reply])[] = [
  [/pedido/i, { text: 'Você acompanha cada pedido em <b>Meus Pedidos</b>, no menu.', options: more }],
  [
    /desconto|oferta/i,
    { text: 'Você tem ofertas esperando por você. Para ver e ativar todas,', action: 'Rebate', options: more },
  ],
  [/loja/i, { text: 'Encontre a loja mais perto de você:', action: 'Stores', options: more }],
  [/senha/i, { text: 'Sem problema! Para criar uma senha nova,', action: 'Password', options: more }],
  [/cadastr|conta/i, { text: 'Leva dois minutos. Para se cadastrar,', action: 'Register', options: more }],
  [/pr[êe]mio/i, { text: 'Seus prêmios e desafios estão em um só lugar:', action: 'Prizes', options: more }],
  [/carteira/i, { text: 'Seus vales e cupons ficam na carteira digital:', action: 'Virtual_Wallet', options: more }],
  [/ajudou|obrigad/i, { text: 'Que bom! Até a próxima U+1F49A' }],
  [/outra coisa/i, { text: 'Claro. Sobre o que é?', options: topics }],
];
const unknown: Reply = {
  text: 'Ainda não sei responder a isso. Talvez nossas perguntas e respostas ajudem:',
  action: 'Doubt',
  options: topics,
};

/** Virtual assistant. */
export const chatbot: Feature = (world) => {
  world.chats = { minutesToExpire: 30, all: [] };
  const { store, programme } = names[world.brand];

  // Adds the reply to the chat's history and returns just the new items, so the caller can send
  // them without repeating earlier messages.
  function say(chat: Chat, { text, options = [], action }: Reply) {
    const item = (message: string, messageType: Item['messageType']): Item => ({
      id: randomUUID(),
      message,
      messageType,
      messageOperator: 'bot',
    });
    const items = [
      item(text, 'TEXT'),
      ...options.map((option) => item(option, 'OPTION')),
      ...(action ? [item(action, 'ACTION')] : []),
    ];
    chat.messages.push(...items);
    return items;
  }

  return {
    'POST /api/chatbot/:brand/chats': ({ body, customer }) => {
      const known = world.chats.all.find(({ id }) => id === body?.chatId);
      // An unknown chat and a wrong accessId get the same refusal. A request without a chatId
      // passes and starts a new chat.
      if (body?.chatId && (!known || known.accessId !== body.accessId)) {
        return { status: 403, body: { message: 'chat.denied' } };
      }
      const chat: Chat = known ?? {
        id: randomUUID(),
        accessId: randomUUID(),
        messages: [],
        hasEnded: false,
      };
      // A resumed chat is already in the list; adding it again would duplicate it.
      if (!known) world.chats.all.push(chat);
      // Greets signed-in customers only: a CPF alone must not reveal a name.
      const name = customer ? `, ${customer.firstName}` : '';
      return ok({
        welcomeText: `Olá${name}! Sou o assistente virtual do ${world.brand === 'ru' ? store : programme}.`,
        accessId: chat.accessId,
        chat: { id: chat.id, minutesToExpire: world.chats.minutesToExpire, messages: chat.messages },
      });
    },
    'POST /api/chatbot/:brand/chats/send-message': ({ body, customer }) => {
      const chat = world.chats.all.find(({ id }) => id === body?.chatId);
      // The error travels in a successful answer, unlike the 403 for a denied chat.
      if (!chat || chat.hasEnded) return ok({ error: true, errorMessage: 'chat.ended' });
      const message = textOf(body?.message);
      // A message without text prompts the assistant to open the conversation. The customer's side
      // is not recorded, and the first option depends on being signed in.
      if (!message) {
        const first = customer ? 'Meu pedido' : 'Quero me cadastrar';
        return ok({ messages: say(chat, { text: 'Como posso ajudar você hoje?', options: [first, ...topics] }) });
      }
      const asked: Item = { id: randomUUID(), message, messageType: 'TEXT' };
      chat.messages.push(asked);
      // The first matching pattern wins, so the order of the list matters: "desconto no meu
      // pedido" gets the reply about orders, not the one about discounts.
      const reply = replies.find(([word]) => word.test(message))?.[1] ?? unknown;
      // The customer's message comes first, as in the chat's history.
      return ok({ messages: [asked, ...say(chat, reply)] });
    },
  };
};
