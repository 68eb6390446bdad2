/*
 * Generates one content page of regulations for each entry of `names`, in the format of the other
 * pages. The pages differ only in ID and name; the body is the same template. Nothing depends on a
 * host, so the whole set is returned at once.
 */
import type { Page } from './pages.ts';

/**
 * Each key becomes part of two IDs: "mgm" gives the page "mgm-regulamento" and the block
 * "regulation-mgm". The value is both the page's name and its heading.
 */
const names = {
  app: 'Orby',
  privacidade: 'Aviso de Privacidade da Orby',
  mgm: 'Indique e ganhe',
  ruvena: 'Ruvix',
  kelmar: 'Clube Kelmar',
  farmavia: 'Sua Farmavia',
  saludra: 'Saludra & você',
};

/**
 * Inserts the name into the HTML as it is, so names are read as markup.
 */
const text = (name: string) => `<h2>${name}</h2>
<p><b>1. Participação.</b> Podem participar pessoas físicas com 16 anos ou mais, com CPF válido e residentes no Brasil.</p>
<p><b>2. Pontos.</b> As compras identificadas com o CPF valem pontos, creditados em até 48 horas. Os pontos valem por 24 meses.</p>
<table><tr><th>Compra</th><th>Pontos</th></tr><tr><td>R$ 1,00 na loja</td><td>1</td></tr><tr><td>R$ 1,00 no app</td><td>2</td></tr></table>
<p><b>3. Dados pessoais.</b> Os dados são usados para creditar pontos e entregar prêmios. A participação pode ser cancelada a qualquer momento.</p>
<p><b>4. Alterações.</b> Este texto pode mudar. As mudanças são avisadas com 30 dias de antecedência.</p>`;

/** Regulations of the programme and its partners, as content pages. */
export const regulationPages = (): Record<string, Page> =>
  Object.fromEntries(
    Object.entries(names).map(([key, name]) => [
      `${key}-regulamento`,
      {
        displayName: name,
        regions: [
          {
            components: [
              { name: '_OrbyWebContent', repositoryId: `regulation-${key}`, configuration: { webContent: text(name) } },
            ],
          },
        ],
      },
    ]),
  );
