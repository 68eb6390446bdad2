/*
 * Checks the Portuguese texts that the mission and campaign helpers build, along with the progress
 * percentage. The same cases run for either brand: only the store and customer names differ, so
 * the expected strings are put together from IS_KE. Dates are either passed in or read from a
 * faked clock, which keeps the results independent of the day of the run.
 */
import { IS_KE } from '@/environments/brand';

import { getData } from './campaign/campaignTexts';
import { getLabelTexts, getSubtitleInfo, moreDetailsInfo, progressPercentage, spoken } from './challenge/mission';

const store = IS_KE ? 'Kelmar' : 'Ruvena';

// Without this, the date faked by one test would carry over into the next.
afterEach(() => void vi.useRealTimers());

// The last case has progress equal to the price but achieved false: with no missingPrice, the
// sentence asks for the whole 150 and doesn't congratulate.
test.each([
  ['reached', { achieved: true }, 'Parabéns, você já ganhou 1.500 orby.'],
  ['begun', { progress: 100, missingPrice: 50 }, `Compre + R$ 50,00 em compras no ${store} e ganhe 1.500 orby.`],
  ['new', { missingPrice: 150 }, `Compre R$ 150,00 no ${store} e ganhe 1.500 orby.`],
  ['full but not yet counted', { progress: 150 }, `Compre R$ 150,00 no ${store} e ganhe 1.500 orby.`],
])('the sentence of a mission that is %s', (_, mission, sentence) => {
  const all = { achieved: false, orbyCredits: 1500, price: 150, ...mission };
  expect(spoken(getLabelTexts(all))).toBe(sentence);
  // The second argument false selects another wording, which differs only for a begun mission:
  // "Faltam R$ 50,00 em compras no … para você ganhar 1.500 orby." The other sentences match
  // neither pattern and pass through unchanged.
  const old = sentence
    .replace('Compre + R$ 50,00', 'Faltam R$ 50,00')
    .replace(/(em compras no \w+) e ganhe/, '$1 para você ganhar');
  expect(spoken(getLabelTexts(all, false))).toBe(old);
});

// 100 of 150 is 66.67, cut to 66 and not rounded up; 200 of 150 is capped at 100; a price of 0
// gives 0 where a plain division would give Infinity.
test.each([
  [100, 150, 66],
  [200, 150, 100],
  [10, 0, 0],
])('%s of %s reais are %s per cent', (progress, price, percentage) =>
  expect(progressPercentage({ achieved: false, progress, price })).toBe(percentage),
);

test("the month's last day, and the rules without missing settings", () => {
  // Months count from 0, so 3 is April, whose last day is 30.
  vi.useFakeTimers({ now: new Date(2026, 3, 10) });
  expect(getSubtitleInfo().accessibilityLabelSubtitle).toBe('Período: 01 à 30 de abril');
  expect(moreDetailsInfo({ moneyAmount: 10, orby: 5, orbyPointsLimit: 500 })).toBe(
    'Regras de Participação: \nDinâmica não cumulativa. Ganhe 5 orby comprando R$ 10 na mesma compra. Benefício limitado a 500 pontos orby até o final do mês. \n\nCategorias não participantes: \n',
  );
});

test('the texts of a campaign name its days, its rate and the rate after it', () => {
  const rule = { moneyAmount: 10, orby: 20, startsAt: '2026-03-05T00:00:00', endsAt: '2026-03-12T23:59:59' };
  const { subtitle, alertText, accessibilityLabelCard } = getData(rule, { moneyAmount: 15, orby: 5 });
  expect(subtitle).toEqual({
    textKey: 'Campanha válida de 05 a 12 de Mar',
    accessibilityLabel: 'Campanha válida de 05 a 12 de Março',
  });
  expect(accessibilityLabelCard).toBe('A cada 10 reais em compras, ganhe 20 orby');
  const customer = IS_KE ? 'Clube Kelmar' : 'Ruvena Zure';
  expect(alertText).toContain(`No período de 05 a 12 de Março de 2026, o cliente ${customer} e cadastrado`);
  expect(alertText).toContain('ganha 20 orby a cada R$ 10,00 em compras');
  expect(alertText).toContain('você volta a ter acesso ao benefício de 5 orby a cada R$ 15,00');

  // Starting and ending on the same day switches to the wording with a single date.
  const oneDay = getData({ ...rule, endsAt: '2026-03-05T23:59:59' });
  expect(oneDay.subtitle.textKey).toBe('Campanha válida para o dia 05 de Mar');
  // The end anchor proves that nothing follows "normalmente. ": without a second rule there is no
  // later rate to name.
  expect(oneDay.alertText).toMatch(/^No período de 05 de Março de 2026, .* normalmente\. $/);
});
