/*
 * Holds the fixed texts, logos and header pictures of the partners, keyed by a closed set of
 * codes. The tables for texts, logos and headers are `Record`s over that set, so a code added to
 * the union doesn't compile until they have an entry for it; the display list and the event labels
 * aren't checked that way. Small helpers build the rule sentence, number the steps and cover the
 * two pharmacies with shared wording, all when the module loads.
 */
import type { Drawing } from '@/platform/vector/drawing';

import { Illustrations } from '../design-system/images/Illustrations';
import { Images } from '../design-system/images/Images';

/**
 * A key, not a text to show: the last code here belongs to a partner with quite another title.
 */
export type PartnerCode = 'RU' | 'KE' | 'FV' | 'SL' | 'CASALTO' | 'ITAU';

export interface PartnerInfo {
  readonly partner: PartnerCode;
  readonly title: string;
  readonly introText: string;
  /** Label of the button to the partner's app; empty if there is none. */
  readonly buttonText: string;
  /**
   * Built by `rule` for partners whose rules are found in their app; the others have a sentence
   * written out.
   */
  readonly ruleText: string;
  /**
   * Filled by `steps`, which appends the closing sentence itself, so an entry lists only what
   * comes before it.
   */
  readonly step: readonly {
    /**
     * Counts from 1, in the order in which the steps are written.
     */
    readonly index: number;
    /**
     * A name, not a drawing: whoever shows the step looks it up in `Illustrations`, and the
     * compiler rejects a name that is missing there.
     */
    readonly icon: keyof typeof Illustrations;
    readonly text: string;
  }[];
}

/** Partners in display order. */
export const partnerLogo: readonly { readonly Id: number; readonly text: string; readonly partner: PartnerCode }[] = [
  { Id: 1, text: 'Ruvena', partner: 'RU' },
  { Id: 2, text: 'Kelmar', partner: 'KE' },
  { Id: 3, text: 'Farmavia', partner: 'FV' },
  { Id: 4, text: 'Saludra', partner: 'SL' },
  { Id: 5, text: 'Casalto', partner: 'CASALTO' },
  { Id: 6, text: 'Vezi', partner: 'ITAU' },
];

/**
 * Holds the drawings themselves, unlike the icon names in the steps. The display order comes from
 * `partnerLogo`, not from the keys here.
 */
export const partnerLogos: Readonly<Record<PartnerCode, Drawing>> = {
  RU: Illustrations.ruvena,
  KE: Illustrations.kelmar,
  FV: Illustrations.farmavia,
  SL: Illustrations.saludra,
  CASALTO: Illustrations.casalto,
  ITAU: Illustrations.vezi,
};

/** Picture at the top of each partner's page; `width` is for a height of 124. */
export const partnerHeaders: Readonly<Record<PartnerCode, { readonly Drawing: Drawing; readonly width: number }>> = {
  RU: { Drawing: Images.partnerRU, width: 156 },
  FV: { Drawing: Images.partnerFV, width: 174 },
  KE: { Drawing: Images.partnerKE, width: 192 },
  SL: { Drawing: Images.partnerSL, width: 166 },
  CASALTO: { Drawing: Images.partnerCASALTO, width: 166 },
  ITAU: { Drawing: Images.partnerITAU, width: 156 },
};

/**
 * Open to any string, because `partnerEventLabel` accepts codes outside the union and falls back
 * to the code itself: 'RU' becomes 'ruvena', while an unlisted 'XY' stays 'XY'. Case matters, so
 * 'ru' stays 'ru'.
 */
const labels: Readonly<Partial<Record<string, string>>> = {
  RU: 'ruvena',
  KE: 'kelmar',
  FV: 'farmavia',
  SL: 'saludra',
  ITAU: 'itau',
  CASALTO: 'casalto',
};
/** Name of the partner in analytics events. */
export const partnerEventLabel = (code: string) => labels[code] ?? code;

/**
 * Closes the list of each partner, so a change here shows for all of them.
 */
const LAST_STEP = 'Depois é só escolher seu prêmio na Orby e aproveitar!';
/**
 * A tuple keeps the calls of `steps` short. That function adds the closing step and numbers by
 * position: the two steps given for 'CASALTO' become 1 and 2, and 'prize' becomes 3.
 */
type Step = readonly [icon: keyof typeof Illustrations, text: string];
const steps = (...all: readonly Step[]): PartnerInfo['step'] =>
  [...all, ['prize', LAST_STEP] as const].map(([icon, text], i) => ({ index: i + 1, icon, text }));
/**
 * `app` is the name of the app, which can differ from the title: the entry titled 'Ruvena' passes
 * 'Ruvix'. The full stop is added here.
 */
const rule = (app: string) =>
  `O parceiro decide como os orby são ganhos e pode mudar as regras sem aviso. Consulte o regulamento no app ${app}.`;

/**
 * For partners whose texts differ only in the name and the phone picture. `name` serves as title,
 * store name and app name at once, so a partner whose app is called otherwise needs an entry of
 * its own.
 */
const pharmacy = (partner: 'FV' | 'SL', name: string, phone: keyof typeof Illustrations): PartnerInfo => ({
  partner,
  title: name,
  introText: `Você ganha orby em todas as lojas ${name}, no site e no app. É só informar o seu CPF.`,
  buttonText: `Ir para o app do ${name}`,
  ruleText: rule(name),
  step: steps(
    [phone, `Compre no site, no app ou em qualquer loja ${name}.`],
    ['coupom5', 'Ganhe orby em todas as suas compras.'],
    ['wallet', 'Complete as missões do mês e ganhe ainda mais.'],
    ['joinMoreOrby', 'Ganhe orby extra em produtos e categorias selecionados.'],
  ),
});

/** Texts about earning points, by partner. */
export const partnersInfo: Readonly<Record<PartnerCode, PartnerInfo>> = {
  RU: {
    partner: 'RU',
    title: 'Ruvena',
    introText:
      'Você ganha orby em todas as compras nas lojas Ruvena e Ruvena Bairro, no site e no app. É só informar o seu CPF no caixa ou no site.',
    buttonText: 'Ir para o app do Ruvena',
    ruleText: rule('Ruvix'),
    step: steps(
      ['phoneRuvena', 'Baixe o app Ruvix.'],
      ['coupom5', 'Compre e ganhe orby em todas as suas compras.'],
      ['wallet', 'Complete a missão do mês e ganhe ainda mais.'],
      ['joinMoreOrby', 'Ganhe orby extra em produtos selecionados.'],
    ),
  },
  KE: {
    partner: 'KE',
    title: 'Clube Kelmar',
    introText:
      'Você ganha orby nas lojas Kelmar e Kelmar Perto, no site e no app Clube Kelmar. É só informar o seu CPF.',
    buttonText: 'Ir para o app do Kelmar',
    ruleText: rule('Clube Kelmar'),
    step: steps(
      ['phoneKelmar', 'Baixe o app Clube Kelmar.'],
      ['wallet', 'Complete a missão do mês para ganhar orby e liberar mais prêmios.'],
      ['coupom20', 'Depois da missão, todas as suas compras valem orby.'],
      ['joinMoreOrby', 'Ganhe orby extra em produtos selecionados.'],
    ),
  },
  FV: pharmacy('FV', 'Farmavia', 'phoneFarmavia'),
  SL: pharmacy('SL', 'Saludra', 'phoneSaludra'),
  CASALTO: {
    partner: 'CASALTO',
    title: 'Casalto',
    introText: 'Toda compra vale orby: informe o seu CPF no caixa e ganhe 1 orby a cada R$ 1 nas lojas físicas.',
    buttonText: '',
    ruleText: 'O parceiro decide como os orby são ganhos e pode mudar as regras sem aviso.',
    step: steps(
      ['phone', 'Vá a uma loja física e informe o seu CPF em todas as compras.'],
      ['coupom1', 'Ganhe orby em todas as suas compras.'],
    ),
  },
  ITAU: {
    partner: 'ITAU',
    title: 'Vezi',
    introText:
      'Seus pontos Vezi viram orby de graça, na hora e sem taxas. O CPF da conta Vezi precisa ser o mesmo do seu cadastro na Orby.',
    buttonText: 'Ir para o app do Vezi',
    ruleText:
      'A Vezi e a Orby podem mudar as regras da transferência sem aviso. Você sempre vê as regras antes de concluir.',
    step: steps(
      ['phone', 'Abra o app do Vezi e entre na sua conta.'],
      ['computer', 'Vá em cartões, programa de pontos e acesse o site de pontos Vezi.'],
      ['wallet', 'No menu, encontre a transferência de pontos e escolha a Orby.'],
      ['coupomItau', 'Digite quantos pontos você quer transferir.'],
      ['coupons', 'Confirme: os pontos chegam na hora.'],
    ),
  },
};
