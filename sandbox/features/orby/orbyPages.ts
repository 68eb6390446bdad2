/*
 * Serves the programme's website as plain HTML pages without scripts. Most of the content is put
 * together once when the module loads; only the purchase history is built for each request, from
 * the members and activities in `orby`. Every route goes through `show`, which puts the shared
 * style sheet ahead of the content. The forms work by navigation alone: the one in the help centre
 * returns to its own address with `page=sent`, and the one for receipts leads to the page that
 * confirms it.
 */
import { page } from '../../html.ts';
import type { Orby } from '../../orby.ts';
import type { Feature } from '../../routes.ts';

/**
 * Keyed by the last part of the address, so adding an entry is enough to publish another page
 * under /web/orby/.
 */
const pages: Readonly<Record<string, readonly [title: string, text: string]>> = {
  android: ['Orby no Google Play', 'Baixe o app Orby para o seu Android.'],
  ios: ['Orby na App Store', 'Baixe o app Orby para o seu iPhone.'],
  app: ['Baixe o app Orby', 'Para Android e iPhone.'],
  brivo: ['Brivo', 'Transfira seus pontos Brivo para a Orby.'],
};

const about = `<img src="/api/image/produtos/orby/missoes.svg" alt="" style="width: 140px; margin: 8px auto">
<h2>Junte</h2><p>Informe seu CPF nas compras e cumpra missões: os pontos entram sozinhos no seu saldo.</p>
<h2>Troque</h2><p>Use seus orby em produtos, vale compras e descontos das marcas parceiras.</p>
<h2>Acompanhe</h2><p>Saldo, extrato e trocas ficam juntos no aplicativo.</p>`;

/** The programme's own look, in place of the host's. */
const look = `<link rel="stylesheet" href="/api/fonts/css2">
<style>
  body, input, select, textarea, button { font-family: 'Nunito Sans', system-ui, sans-serif; }
  h1, h2, summary, label { color: #16074a; }
  details { border-bottom: 1px solid #e6e6ea; }
  summary { padding: 14px 0; font-weight: 700; cursor: pointer; }
  details p { margin: 0 0 16px; }
  label { display: block; margin: 20px 0 6px; font-weight: 700; }
  input, select, textarea { width: 100%; min-height: 48px; padding: 10px 12px; border: 1px solid #8a8a96;
    border-radius: 8px; background: #fff; color: inherit; font-size: 16px; }
  button { width: 100%; min-height: 48px; margin-top: 24px; border: 0; border-radius: 24px; background: #22b4ff;
    color: #16074a; font-size: 16px; font-weight: 700; }
  .said { width: fit-content; max-width: 85%; margin: 12px 0; padding: 12px 16px; border-radius: 4px 16px 16px;
    background: #eaf6fe; }
  td:last-child { text-align: right; white-space: nowrap; }
</style>`;

/**
 * The order matters: the chat page offers only the first four, so the last two appear just in the
 * full list.
 */
const questions = {
  'Quando meus pontos aparecem?': 'Até cinco dias depois da compra.',
  'Como troco meus orby?': 'Escolha um prêmio e confirme a troca.',
  'Onde vejo o código da troca?': 'Em Minhas Trocas, nos detalhes do prêmio.',
  'Meus pontos vencem?': 'Sim, em 24 meses. O extrato mostra a data de cada vencimento.',
  'Posso cancelar uma troca?': 'Muitas, sim: nos detalhes da troca. Os pontos voltam para o seu saldo.',
  'Como envio pontos a alguém?': 'Em Enviar orby, com o CPF de quem vai receber.',
};
/**
 * Rendered once and used by both the list of questions and the chat. The texts go into the markup
 * as they are, so they have to be valid HTML.
 */
const answers = Object.entries(questions).map(
  ([question, answer]) => `<details><summary>${question}</summary><p>${answer}</p></details>`,
);

/** Pages of the help centre by the query's `page`; the questions are the first. */
const help: Readonly<Record<string, readonly [title: string, content: string]>> = {
  '': ['Como podemos ajudar?', answers.join('')],
  chat: [
    'Chat',
    `<p class="said">Olá! Sou a assistente da Orby.</p><p class="said">Sobre o que você quer falar?</p>${answers
      .slice(0, 4)
      .join('')}<p><small>Atendentes: de segunda a sábado, das 8h às 20h.</small></p>`,
  ],
  ask: [
    'Formulário de ajuda',
    `<form><input type="hidden" name="page" value="sent">
<label for="about">Assunto</label>
<select id="about"><option>Pontos de uma compra<option>Troca de um prêmio<option>Minha conta<option>Outro assunto</select>
<label for="text">Mensagem</label><textarea id="text" rows="6" required></textarea>
<button>Enviar</button></form>`,
  ],
  sent: ['Mensagem enviada', '<p>Respondemos por e-mail em até dois dias úteis.</p>'],
};

/**
 * Reads the day in UTC so that the server's time zone can't shift it: midnight UTC on the 5th
 * stays the 5th, while a zone three hours behind would show the 4th.
 */
const dayOf = (date: string) => new Date(date).toLocaleDateString('pt-BR', { timeZone: 'UTC' });

/** Purchases that gave the member points. */
function receiptsOf({ members, activities }: Orby, loyaltyId: string) {
  // The address carries the loyalty id, but `members` and `activities` are keyed by CPF, so this
  // searches all members for the id and then uses `MemberNumber` as the key.
  const member = [...members.values()].find(({ LoyMemberId }) => LoyMemberId === loyaltyId);
  const bought = (member ? (activities.get(member.MemberNumber) ?? []) : []).filter(
    ({ DisplayTransactionType }) => DisplayTransactionType === 'Compra',
  );
  // An unknown id ends here as well, with the same text as a member who has bought nothing.
  if (bought.length === 0) return '<p>As notas das suas compras aparecem aqui.</p>';
  // Cells and rows are left open, as HTML allows; the next one closes them. Points are grouped in
  // the Brazilian way, so 1500 is shown as +1.500.
  const rows = bought.map(
    ({ TransactionDate, Description, DisplayTransactionValue: points }) =>
      `<tr><td>${dayOf(TransactionDate)}<td>${Description}<td><b>+${points.toLocaleString('pt-BR')}</b> orby`,
  );
  return `<table>${rows.join('')}</table>`;
}

/**
 * The pattern counts spaces too, so that a key typed in groups is accepted: 44 digits in groups of
 * four have 10 spaces, 54 characters in all. The browser makes this check before it opens the next
 * page.
 */
const enterReceipt = `<p>A chave de acesso fica acima do QR Code da nota.</p>
<form action="/web/orby/notas/sent/">
<label for="key">Chave de acesso</label>
<input id="key" inputmode="numeric" pattern="[0-9 ]{44,}" title="44 números" required>
<button>Enviar nota</button></form>`;

/** Website of the partner programme. */
export const orbyPages: Feature = ({ brand, orby }) => {
  // The style sheet is part of the content, so a page that bypasses `show` would appear in the
  // host's look.
  const show = (title: string, content: string, status = 200) => page(brand, title, look + content, status, true);
  return {
    'GET /web/orby': () => show('Orby', `<p>O ponto das grandes marcas.</p>${about}`),
    'GET /web/orby/ajuda': ({ query }) => show(...(help[query.get('page') ?? ''] ?? help['']!)),
    'GET /web/orby/notas/history/:id': ({ params }) => show('Suas notas', receiptsOf(orby, params.id!)),
    'GET /web/orby/notas/sent/': () => show('Nota enviada', '<p>Os pontos entram no seu saldo em até cinco dias.</p>'),
    'GET /web/orby/notas/*': () => show('Envie a sua nota', enterReceipt),
    'GET /web/orby/:page': ({ params }) => {
      // The fallback only supplies a title and an empty text; the status is decided separately
      // below, so an unknown name gets a readable page with status 404.
      const [title, text] = pages[params.page!] ?? ['Página não encontrada', ''];
      return show(title, `<p>${text}</p>`, params.page! in pages ? 200 : 404);
    },
  };
};
