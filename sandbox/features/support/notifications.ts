/*
 * Keeps each customer's message history and delivers new messages to the registered devices. A
 * push is always recorded first, then published on the topic of each device's token; a tapped
 * message that nobody receives is held until the app asks for its initial one. Two groups of
 * routes read the same history in different shapes, so a message read through one is also read in
 * the other. Histories, devices and waiting messages belong to one world and live in memory.
 */
import type { Customer } from '../../data/customers.ts';
import { type Feature, ok, signedIn } from '../../routes.ts';

interface Notification {
  readonly _id: string;
  readonly title: string;
  readonly body: string;
  /**
   * Milliseconds since the epoch; the routes convert or pass it on as needed.
   */
  readonly sentAt: number;
  has_read: boolean;
  /** Link to open. */
  readonly action: string;
}

interface Push {
  /** Recipient. The default is Ana. */
  readonly cpf?: string;
  readonly title?: string;
  readonly body?: string;
  /** Link or path. */
  readonly action?: string;
  /** Simulates a tap on the message, which starts the app if it is closed. */
  readonly isOpened?: boolean;
  /** Further fields of the payload. */
  readonly [field: string]: unknown;
}

declare module '../../routes.ts' {
  interface World {
    /** Sends a message to the customer's devices and returns their number. */
    push: (message: Push) => number;
  }
}

const HOUR_MS = 3_600_000;

/** "YYYY-MM-DD HH:mm" in Brazilian time. */
const timeOf = (moment: number) =>
  new Date(moment).toLocaleString('sv-SE', { timeZone: 'America/Sao_Paulo' }).slice(0, 16);

/**
 * A function and not a constant, so that each customer gets separate objects and ages that count
 * from the first access. Entries run from newest to oldest, and the first three are unread.
 */
const firstOnes = (): Notification[] =>
  (
    [
      [
        3,
        'Feira fresca todo dia U+1F345',
        'Frutas e verduras direto do produtor, com até 30% de desconto.',
        'categoria/hortifruti',
      ],
      [26, 'Novos descontos para você', 'Ative as ofertas da semana e economize na próxima compra.', 'meu-desconto'],
      [50, 'Seus dados estão em dia?', 'Confira seu endereço antes da próxima entrega.', 'meus-dados'],
      [
        120,
        'Uma loja nova perto de você',
        'Venha conhecer, com estacionamento grátis na primeira hora.',
        'lojas-fisicas',
      ],
      [200, 'Adega em festa', 'Até 40% em vinhos selecionados até domingo.', 'adega/especial/festa-da-adega'],
    ] as const
  ).map(([hoursAgo, title, body, path], at) => ({
    _id: `n${at + 1}`,
    title,
    body,
    sentAt: Date.now() - hoursAgo * HOUR_MS,
    has_read: at > 2,
    action: `{origin}/${path}`,
  }));

/** Push messages and the notification history. */
export const notifications: Feature = (world) => {
  // The key is the customer object itself, so lookups must yield the same object each time; a copy
  // would start a new history.
  const histories = new Map<Customer, Notification[]>();
  /** By device id. */
  const devices = new Map<string, { readonly token: string; readonly customer: Customer }>();
  /** Messages that were tapped while the app was closed, by token. */
  const initial = new Map<string, unknown>();

  // Fills the history at first use and returns the stored array itself, which callers change in
  // place.
  const historyOf = (customer: Customer) => {
    const known = histories.get(customer) ?? firstOnes();
    histories.set(customer, known);
    return known;
  };
  const byNumber = (bpartner = '') => world.accounts.customers.find((customer) => customer.bpartner === bpartner);

  world.push = ({ cpf = '52998224725', isOpened = false, ...given }) => {
    const customer = world.accounts.byCpf(cpf);
    if (!customer) throw new Error(`nobody has the CPF ${cpf}`);
    const history = historyOf(customer);
    // Must be computed before the message is added: the five initial entries make the first push
    // n6. Nothing is removed from a history, so ids don't repeat.
    const _id = `n${history.length + 1}`;
    const { title = '', body = '' } = given;
    // A leading slash marks a path in this world, so "/meus-dados" gets the world's URL in front.
    // Full links stay as they are.
    const action = given.action?.replace(/^\//, `${world.url}/`) ?? '';
    // Added at the front, because histories run from newest to oldest.
    history.unshift({ _id, title, body, action, sentAt: Date.now(), has_read: false });
    const tokens = [...devices.values()].filter((device) => device.customer === customer).map(({ token }) => token);
    for (const token of tokens) {
      // The resolved action comes after the given fields and so replaces the original path. Other
      // fields of the message pass through to the payload.
      const payload = { gcm: { message_id: `push-${_id}` }, ...given, action };
      const isHeard = world.live.publish(`/topic/push/${token}`, { payload, isOpened }) > 0;
      // Without a listener the app counts as closed, and only a tapped message would start it. A
      // later one for the same token replaces the one waiting.
      if (!isHeard && isOpened) initial.set(token, { payload });
    }
    return tokens.length;
  };

  return {
    'POST /__push': ({ body }) => ok({ devices: world.push((body ?? {}) as Push) }),

    'POST /api/client/customerDevice/v2': signedIn(({ customer, headers, body }) => {
      if (typeof body?.token !== 'string') return { status: 400, body: { message: 'token.missing' } };
      // Registering a device again replaces its entry, so a new token or another customer takes
      // over and the old one gets no more messages.
      devices.set(String(headers.uniqueid), { token: body.token, customer });
      return ok();
    }),
    'DELETE /api/client/customerDevice/v2': signedIn(({ headers }) => {
      devices.delete(String(headers.uniqueid));
      return ok();
    }),

    'GET /api/notification-api/me/push': signedIn(({ customer }) => {
      const history = historyOf(customer);
      // Copies the entries with their present has_read before the loop below changes it; in the
      // reverse order, every message would be sent as read.
      const answer = history.map(({ sentAt, ...one }) => ({
        ...one,
        bpartner: customer.bpartner,
        send_date: timeOf(sentAt),
      }));
      // Fetching the list counts as reading it, so the unread total is 0 afterwards.
      for (const one of history) one.has_read = true;
      return ok(answer);
    }),
    'GET /api/notification-api/me/push/unread': signedIn(({ customer }) =>
      ok({ total: historyOf(customer).filter((one) => !one.has_read).length }),
    ),

    // Replaces the operating system and the vendor's SDK.
    'POST /api/vendors/push/:token/initial': ({ params }) => {
      const notification = initial.get(params.token!) ?? null;
      // Handed out once: a second request for the same token gets null, so one tap doesn't open
      // its link again at the next start.
      initial.delete(params.token!);
      return ok(notification);
    },
    // Stops all messages to this token.
    'DELETE /api/vendors/push/:token': ({ params }) => {
      // Several device ids may hold the same token, so the search doesn't stop at the first. A Map
      // allows deletion while it is being iterated.
      for (const [id, { token }] of devices) if (token === params.token) devices.delete(id);
      return ok({});
    },
    'GET /api/vendors/urbanAirship/inbox/:user': ({ params }) => {
      // An unknown user gets an empty inbox. Unlike the other list, this one leaves has_read
      // alone; the read route marks single messages.
      const customer = byNumber(params.user);
      return ok(
        (customer ? historyOf(customer) : []).map(({ _id, title, body, action, sentAt, has_read }) => ({
          id: _id,
          title,
          sentDate: sentAt,
          isRead: has_read,
          extras: { 'com.urbanairship.listing.field1': body, 'com.urbanairship.listing.field2': action },
        })),
      );
    },
    'POST /api/vendors/urbanAirship/inbox/:user/:id/read': ({ params }) => {
      const customer = byNumber(params.user);
      // An unknown user or message changes nothing and still gets a successful answer.
      const message = customer && historyOf(customer).find(({ _id }) => _id === params.id);
      if (message) message.has_read = true;
      return ok({});
    },
  };
};
