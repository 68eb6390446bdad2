/*
 * Links a signed-in customer to the card's bank and then serves card data. The customer asks for a
 * URI that carries a one-time code, the page at that URI passes the code on in a link back to the
 * app, and posting the code puts the customer's id in the session set. The card and statement
 * routes answer only while the id is in that set, and logout takes it out. Codes live in this
 * closure, while the sessions sit on the world, where other features can reach them.
 */
import { names } from '../../data/brands.ts';
import { cardStatements } from '../../data/cardStatements.ts';
import type { Customer } from '../../data/customers.ts';
import { escape, page } from '../../html.ts';
import { type Answer, type Call, content, type Feature, ok, signedIn } from '../../routes.ts';
import { textOf } from '../../rules.ts';

declare module '../../routes.ts' {
  interface World {
    /** Ids of the customers who have a session at the bank. */
    bankSessions: Set<string>;
  }
}

const refused: Answer = { status: 403, body: { code: 403, error: 'openBanking.notLinked' } };

/** Bank of the store's credit card: sign-in page, card, bills and frequent questions. */
export const openBanking: Feature = (world) => {
  const { brand, featureToggles } = world;
  featureToggles.USE_NUR_OPEN_BANKING = true;
  // One Set is held under two names, so a change made through world.bankSessions takes effect in
  // the routes below at once.
  const sessions = (world.bankSessions = new Set());
  /** Customer id by code. A code is valid once. */
  const codes = new Map<string, string>();
  const months = cardStatements();
  const [newest] = months;

  // Checks in two steps: signedIn supplies the customer, then the session set decides between the
  // real answer and 403. Routes that must work before linking use signedIn directly.
  const linked = (answer: (call: Call & { customer: Customer }) => Answer) =>
    signedIn((call) => (sessions.has(call.customer.id) ? answer(call) : refused));

  const questions = [
    [
      'Como desbloqueio meu cartão?',
      'No aplicativo do Vezi, em “Meu cartão”, toque em “Desbloquear” e digite a senha.',
    ],
    [
      'Onde vejo os descontos que o cartão me dá nas lojas?',
      `Em “Benefícios”. Nas lojas ${names[brand].store} os descontos entram sozinhos quando você paga com o cartão.`,
    ],
    [
      'Perdi meu cartão, o que faço?',
      'Ligue para a Central Vezi na hora. O bloqueio é imediato, e o novo cartão chega em dez dias.',
    ],
    ['Como aumento meu limite?', 'O Vezi revê o limite a cada seis meses. Pagar a fatura inteira em dia ajuda.'],
  ].map(([question, answer]) => ({ question, answer }));

  const path = '/api/ecommerce/:brand/open-banking';
  return {
    [`GET ${path}/login/isFirstLogin`]: signedIn(({ customer }) => content(!sessions.has(customer.id))),
    [`GET ${path}/login/retrieveUri`]: signedIn(({ customer }) => {
      // The number comes from the size of the map, so the first two codes for customer 7 would be
      // vezi-7-1 and vezi-7-2. This stays unique only because entries are never deleted.
      const code = `vezi-${customer.id}-${codes.size + 1}`;
      codes.set(code, customer.id);
      return ok({ uri: `{origin}/web/banco/entrar?code=${code}` });
    }),
    [`POST ${path}/login/setTokenFirstLogin`]: signedIn(({ customer, body }) => {
      const code = textOf(body?.code);
      // The code must have been issued to this same customer, so an unknown code or one issued to
      // somebody else is refused.
      if (codes.get(code) !== customer.id) return refused;
      // Overwrites the entry instead of deleting it, because a smaller map would make retrieveUri
      // repeat an earlier number.
      codes.set(code, '');
      sessions.add(customer.id);
      return content(true);
    }),
    [`DELETE ${path}/logout`]: signedIn(({ customer }) => {
      sessions.delete(customer.id);
      return ok();
    }),
    [`GET ${path}/cardData`]: linked(({ customer }) => {
      // Takes the first statement as the current one, so the list must not be empty. A total of
      // 1200 leaves 3800 of the 5000 limit.
      const spent = newest!.statement.total_amount;
      return ok({
        accountId: `conta-${customer.id}`,
        name: `${customer.firstName} ${customer.lastName}`,
        lastFourDigits: '4821',
        creditBrand: 'Visa',
        bestTransactionDate: newest!.statement.closing_date,
        dueDay: '25',
        totalLimit: 5000,
        availableLimit: 5000 - spent,
        amountSpent: spent,
      });
    }),
    [`GET ${path}/cardaccounts/:account/statements`]: linked(({ customer, params }) =>
      params.account === `conta-${customer.id}` ? ok({ data: months.map(({ statement }) => statement) }) : refused,
    ),
    [`GET ${path}/cardaccounts/:account/statements/:id/transactions`]: linked(({ customer, params }) => {
      // An unknown statement and a foreign account both get the same 403 as a missing session.
      const month = months.find(({ statement }) => statement.id === params.id);
      return month && params.account === `conta-${customer.id}` ? ok({ data: month.transactions }) : refused;
    }),
    'GET /api/static-files/json/app/open-banking/faq.json': () => ok({ questions }),
    // The link leads back to the app, which phones open directly.
    'GET /web/banco/entrar': ({ query }) => {
      // The code is encoded for the query string here, and the whole link is escaped again for the
      // HTML attribute.
      const link = `/auth-open-banking?code=${encodeURIComponent(query.get('code') ?? '')}`;
      return page(
        brand,
        'Vezi',
        `<p>O aplicativo ${names[brand].store} quer ver seu cartão, seu limite e suas faturas.</p>
        <a class="button" href="${escape(link)}">Autorizar</a>`,
      );
    },
    'GET /web/banco/fatura/:date': ({ params }) =>
      page(brand, 'Fatura Vezi', `<p>Fatura fechada em ${params.date!.split('-').toReversed().join('/')}.</p>`),
  };
};
