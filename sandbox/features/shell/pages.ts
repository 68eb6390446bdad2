/*
 * Builds the HTML routes below /web for one brand. A table of page texts is filled in with the
 * brand's store and programme names, and a loop at the end turns each entry into a route. Fixed
 * routes beside them deliver font files, a postal code table, a frame around a document and a
 * social page, with a 404 page for other addresses. The HTML answers go through page, which gets
 * the brand, a title and the markup.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { names } from '../../data/brands.ts';
import { postalCodes } from '../../data/postalCodes.ts';
import { escape, fonts, page } from '../../html.ts';
import type { BannerName } from '../../pictures/banners.ts';
import type { Feature, Routes } from '../../routes.ts';

/**
 * An ES module has no require of its own. This one is used just for its resolve, which finds the
 * font files inside their npm packages.
 */
const require = createRequire(import.meta.url);

/**
 * The content of one page, before it becomes HTML. The texts go into the markup as they stand, so
 * a literal "<" or "&" in them has to be written as an entity.
 */
interface Page {
  readonly title: string;
  readonly intro: string;
  /**
   * Each name becomes the address of an SVG under /api/image/banners, which the picture routes
   * draw; the type keeps out names that have no drawing.
   */
  readonly banners?: readonly BannerName[];
  readonly sections?: readonly (readonly [heading: string, text: string])[];
  /** HTML. */
  readonly end?: string;
}

/** The app tells the page who the customer is. */
const greeting = `<p id="greeting"></p>
<script>
  document.addEventListener('webviewAuth', ({ data }) => {
    document.getElementById('greeting').textContent = 'Olá, ' + data.dataUser.firstName + '!';
  });
</script>`;

/**
 * The keys are paths below /web, taken over exactly, trailing slash included: '/adega/' becomes
 * 'GET /web/adega/'. Settings handed to the app link to several of them, such as '/faq',
 * '/simplifica' and those under '/documentos', so renaming a key here means changing those links
 * as well.
 */
const pagesOf = (store: string, programme: string): Record<string, Page> => ({
  '/': {
    title: 'Compre online',
    intro: `As ofertas do ${store} na sua casa, no mesmo dia ou com hora marcada.`,
    banners: ['ofertas-da-semana', 'feira', 'despensa', 'limpeza'],
    sections: [
      ['Feira da semana', 'Frutas, verduras e legumes escolhidos um a um.'],
      ['Despensa cheia', 'Arroz, feijão, café e massas com desconto a partir de três unidades.'],
      ['Limpeza', 'Leve o refil e economize até 30%.'],
    ],
  },
  '/adega/': {
    title: 'Adega',
    intro: 'Mais de 800 rótulos, com a harmonização certa para cada prato.',
    banners: ['adega'],
    sections: [
      ['Tintos', 'Malbec, Cabernet Sauvignon, Carménère e Tannat.'],
      ['Brancos e rosés', 'Leves e frescos, para servir entre 8 °C e 12 °C.'],
      ['Espumantes', 'Da Serra Gaúcha para a sua comemoração.'],
    ],
  },
  '/vinorra/': {
    title: 'Vinorra, o clube de vinhos',
    intro: 'Todo mês, rótulos escolhidos por nossos sommeliers na sua casa.',
    sections: [
      ['Como funciona', 'Escolha um plano, receba os vinhos e cancele quando quiser.'],
      ['Vantagens', 'Frete grátis e 15% de desconto em toda a adega.'],
    ],
  },
  '/cartoes': {
    title: `Cartão ${store}`,
    intro: 'Descontos exclusivos, parcelamento em até 24 vezes e anuidade grátis para quem usa.',
    sections: [['Peça o seu', 'A resposta sai na hora, com CPF e comprovante de renda.']],
  },
  '/cartoes/home': {
    title: 'Seu cartão já está aprovado',
    intro: `Confirme seus dados e comece a usar o cartão ${store} hoje mesmo.`,
  },
  '/cozivo/encomendas': {
    title: 'Cozivo: encomendas',
    intro: 'Pratos prontos para sua mesa. Encomende pelo aplicativo e retire na loja ou receba em casa.',
    banners: ['rotisserie'],
    end: `${greeting}<a class="button" href="/web/cozivo/encomendas/cardapio">Ver o cardápio</a>`,
  },
  '/cozivo/encomendas/cardapio': {
    title: 'Cardápio da semana',
    intro: 'Tudo feito no dia, nas cozinhas das nossas lojas.',
    sections: [
      ['Assados', 'Frango com farofa, costela ao barbecue e peixe com legumes.'],
      ['Massas', 'Lasanha à bolonhesa, nhoque ao molho de vinho e espaguete ao sugo.'],
    ],
    end: greeting,
  },
  '/blog/': {
    title: `Blog do ${store}`,
    intro: 'Receitas, dicas e boas ideias para o dia a dia.',
    banners: ['cafe-da-manha'],
    sections: [
      ['Cinco jantares em vinte minutos', 'Com o que você já tem na geladeira.'],
      ['Como guardar folhas por mais tempo', 'Lave, seque bem e use papel-toalha no pote.'],
      ['Café: do grão à xícara', 'Moagem, água e tempo fazem toda a diferença.'],
    ],
  },
  '/faq': {
    title: 'Dúvidas frequentes',
    intro: 'As perguntas que mais recebemos.',
    sections: [
      ['Como ganho descontos?', `Informe seu CPF no caixa. As ofertas do ${programme} que você ativou entram na hora.`],
      ['Esqueci minha senha. E agora?', 'Na tela de entrada, toque em “Esqueci minha senha” e siga os passos.'],
      ['Posso trocar um produto?', 'Sim, em até 7 dias, em qualquer loja, com o cupom fiscal.'],
    ],
  },
  '/simplifica': {
    title: 'Serviços para sua casa',
    intro: 'Pintores, eletricistas, diaristas e montadores perto de você.',
    sections: [
      ['Conte o que precisa', 'Em dois minutos, com fotos se quiser.'],
      ['Receba até quatro orçamentos', 'De profissionais avaliados por outros clientes.'],
      ['Escolha com calma', 'Você combina o dia e paga só depois do serviço feito.'],
    ],
  },
  '/folheteria': {
    title: 'Folheteria digital',
    intro: 'Os folhetos da semana, válidos de sexta a quinta-feira.',
    banners: ['ofertas-da-semana', 'churrasco', 'cafe-da-manha', 'limpeza'],
  },
  '/documentos/termos-de-uso': {
    title: 'Termos de uso',
    intro: `Estes termos valem para quem usa o aplicativo do ${programme}.`,
    sections: [
      ['1. Cadastro', 'Você informa dados verdadeiros e mantém sua senha em segredo.'],
      ['2. Ofertas', 'As ofertas valem pelo tempo indicado em cada uma, enquanto durarem os estoques.'],
      ['3. Encerramento', 'Você pode deixar o programa quando quiser, pelo próprio aplicativo.'],
    ],
  },
  '/documentos/regulamento': {
    title: `Regulamento do ${programme}`,
    intro: 'Participar é gratuito e não obriga a nenhuma compra.',
    sections: [
      ['Quem pode participar', 'Pessoas físicas com 16 anos ou mais, com CPF válido.'],
      ['Como participar', 'Informe seu CPF em cada compra, na loja ou no site.'],
    ],
  },
  '/documentos/premios': {
    title: 'Regulamento dos prêmios',
    intro: 'Vale para os prêmios que você resgata com seus pontos.',
    sections: [
      ['Resgate', 'Os pontos saem do seu saldo assim que o prêmio é resgatado.'],
      ['Validade', 'Use o prêmio até a data que aparece na sua carteira digital.'],
    ],
  },
  '/documentos/contrato-do-cartao': {
    title: 'Contrato do cartão',
    intro: 'O cartão é emitido pelo Vezi e vale em toda a rede da bandeira escolhida.',
    sections: [
      ['1. Proposta', 'O Vezi analisa a proposta e pode pedir mais documentos.'],
      ['2. Fatura', 'A fatura chega pelo aplicativo dez dias antes do vencimento.'],
    ],
  },
  '/documentos/tarifas-do-cartao': {
    title: 'Tarifas do cartão',
    intro: 'O que cada serviço custa.',
    sections: [
      ['Anuidade', 'Conforme a variante, em até 12 vezes.'],
      ['Saque', 'R$ 15,00 no Brasil e R$ 25,00 no exterior.'],
    ],
  },
  '/documentos/privacidade': {
    title: 'Política de privacidade e segurança',
    intro: 'Seus dados são seus. Aqui contamos o que fazemos com eles.',
    sections: [
      ['O que coletamos', 'Dados de cadastro, compras identificadas e, se você permitir, sua localização.'],
      ['Para que usamos', 'Para personalizar ofertas, entregar pedidos e prevenir fraudes.'],
      ['Seus direitos', 'Você pode consultar, corrigir e apagar seus dados a qualquer momento.'],
    ],
  },
  '/documentos/scan-go': {
    title: 'Regulamento Dade & Ra',
    intro: 'Leia os produtos com o celular, pague no aplicativo e saia sem fila.',
    sections: [['Conferência', 'Na saída, um colaborador pode conferir sua compra.']],
  },
  '/documentos/cardapio-virtual': {
    title: 'Regulamento Cardápio Virtual',
    intro: 'Peça pelo celular nas cafeterias das lojas participantes e retire no balcão.',
  },
});

/**
 * Joins the parts in a fixed order: intro, banners, sections, then the closing HTML. The defaults
 * let a page leave out any of the last three, so one with just an intro gives a single paragraph.
 * The title is not used here; the route passes it to page by itself.
 */
const html = ({ intro, banners = [], sections = [], end = '' }: Page) =>
  [
    `<p>${intro}</p>`,
    ...banners.map((name) => `<img src="/api/image/banners/${name}.svg" alt="">`),
    ...sections.map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`),
    end,
  ].join('');

/** The pages of the brand's web site that the app opens. */
export const pages: Feature = ({ brand }) => {
  const { store, programme } = names[brand];
  const routes: Routes = {
    'GET /web/fontes/:weight.ttf': ({ params }) => {
      // Two weights exist, 400 and 700. Another one, say 500, finds no entry and ends in the 404
      // below instead of a failing file lookup.
      const face = { 400: '400Regular', 700: '700Bold' }[params.weight!];
      if (!face) return { status: 404 };
      const file = require.resolve(
        `@expo-google-fonts/${fonts[brand].toLowerCase()}/${face}/${fonts[brand]}_${face}.ttf`,
      );
      return { status: 200, body: readFileSync(file), headers: { 'content-type': 'font/ttf' } };
    },
    'GET /web/busca-cep': () => {
      // The order of an object's keys will not do here: codes without a leading zero count as
      // integer keys and come first, so '20040020' would stand before '01310100'. Comparing them
      // as text puts the codes in their proper order.
      const rows = Object.entries(postalCodes)
        .toSorted(([a], [b]) => a.localeCompare(b))
        .map(([cep, { type, street, district, city, state }]) => {
          // Empty parts leave no trace: trim removes the space left by an empty type or street,
          // and filter drops an empty street or district before the commas are set.
          const place = [`${type} ${street}`.trim(), district, `${city} - ${state}`].filter(Boolean).join(', ');
          // Splits the eight digits after the fifth, so '01310100' is shown as 01310-100. The
          // cells and rows have no end tags, which HTML allows in a table.
          return `<tr><td nowrap><b>${cep.slice(0, 5)}-${cep.slice(5)}</b><td>${place}`;
        });
      return page(brand, 'Busca CEP', `<table>${rows.join('')}</table>`);
    },
    'GET /web/documento': ({ query }) => {
      // Without a url in the query this is an empty text, which fails the test below and leads to
      // the message that the document could not be opened.
      const url = query.get('url') ?? '';
      // Just absolute http and https addresses get a frame; a relative path or another scheme does
      // not. The address comes from the request and lands inside a quoted attribute, hence the
      // escape.
      const frame = /^https?:\/\//.test(url) ? `<iframe src="${escape(url)}" title="Documento"></iframe>` : '';
      return page(brand, 'Documento', frame || '<p>Não foi possível abrir este documento.</p>');
    },
    'GET /web/social/:network': ({ params }) =>
      page(brand, `${store} no ${escape(params.network!)}`, '<p>Siga a gente e não perca nenhuma novidade.</p>'),
    'GET /web/*': () => page(brand, 'Página não encontrada', '<p><a href="/web/">Voltar ao início</a></p>', 404),
  };
  // Adds one route for each entry of the table. The texts are fixed at this point for the brand
  // the feature was created with.
  for (const [path, one] of Object.entries(pagesOf(store, programme))) {
    // The HTML is put together again at each request from the entry that this turn of the loop
    // holds. The 200 is the status, in the same place where the page for unknown addresses passes
    // 404.
    routes[`GET /web${path}`] = () => page(brand, one.title, html(one), 200, true);
  }
  return routes;
};
