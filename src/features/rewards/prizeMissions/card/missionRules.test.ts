/*
 * Checks missionRules by the finished Portuguese texts instead of the text keys, so a changed
 * translation fails here just as a changed rule does. The table runs each state through labels,
 * status, points and progress sentence, with card and sheet side by side. The second part sets a
 * fixed local time, because endOf and isExpired read the clock themselves.
 */
import { getText } from '@/core/getText';

import {
  endOf,
  getAchievedLabel,
  getData,
  getSecondaryTags,
  isExpired,
  type MissionState,
  statusOf,
  type Tag,
} from './missionRules';

/**
 * Builds a mission that is neither completed nor expired, unless `more` says otherwise.
 */
const state = (timesAchieved: number, maxConclusions: number | null, more: Partial<MissionState> = {}) => ({
  completed: false,
  expired: false,
  timesAchieved,
  maxConclusions,
  ...more,
});
/**
 * Labels such as "2x" are no real keys; the expected texts rely on getText giving them back
 * unchanged.
 */
const say = ({ textKey, textParams }: { textKey: string; textParams?: Tag['textParams'] }) =>
  getText(textKey, textParams);
const completed = { completed: true };
const expired = { expired: true };

/** Texts on the card and in the sheet for a mission that earns 1500 points each time. */
test.each([
  [
    'begun',
    state(1, 3),
    ['1x', 'Concluído 1x', 'Concluído 1x', 'e ganhe 1.500', 'você já ganhou 1.500'],
    'Você pode concluir essa missão +2 vezes',
  ],
  [
    'once more',
    state(2, 3),
    ['2x', 'Concluído 2x', 'Concluído 2x', 'e ganhe 1.500', 'você já ganhou 3.000'],
    'Você pode concluir essa missão +1 vez',
  ],
  [
    'new',
    state(0, 3),
    ['', '', 'Iniciado', 'e ganhe 1.500', 'e ganhe 1.500'],
    'Você pode concluir essa missão 3 vezes',
  ],
  [
    'without limit',
    state(0, null),
    ['', '', 'Iniciado', 'e ganhe 1.500', 'e ganhe 1.500'],
    'Conclua essa missão quantas vezes quiser',
  ],
  [
    'completed, uncounted',
    state(0, 2, completed),
    ['2x', 'Finalizado', 'Concluído 2x', 'você ganhou 3.000', 'você ganhou 3.000'],
    'Você concluiu essa missão 2 vezes',
  ],
  ['missed', state(0, 1, expired), ['Expirado', 'Expirado', 'Expirado', 'e ganhe 1.500', 'e ganhe 1.500'], ''],
  [
    'ended after two times',
    state(2, 3, expired),
    ['2x Expirado', 'Concluído 2x Expirado', 'Expirado', 'você ganhou 3.000', 'você ganhou 3.000'],
    'Você concluiu essa missão 2 vezes',
  ],
])('the texts of a mission that is %s', (_, mission, said, achieved) => {
  // A mission without progress labels gives an empty string here, as in the row 'new'.
  const tags = (isModal: boolean) => getSecondaryTags(mission, isModal).map(say).join(' ');
  const credits = (isModal: boolean) => {
    const { label, orbyCredits } = getData(1500, mission, isModal);
    return `${getText(label)} ${orbyCredits}`;
  };
  // Same order as in the rows: labels on the card, labels in the sheet, status, points on the
  // card, points in the sheet.
  expect([tags(false), tags(true), say(statusOf(mission)), credits(false), credits(true)]).toEqual(said);
  // Joined with nothing in between, so the space before the count has to come from the texts
  // themselves.
  expect(getAchievedLabel(mission).map(say).join('')).toBe(achieved);
});

describe('the end of a mission', () => {
  // Date counts months from 0, so this is 10 March 2026, 18:30. The first end below is 5 h 30 min
  // away. The second is 23 h 40 min away, which rounds to 24 hours and therefore reads as a date.
  // The third has passed.
  beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 2, 10, 18, 30) }));
  afterEach(() => void vi.useRealTimers());

  // The end is in local time, whatever time zone the string names.
  test.each([
    ['2026-03-11T00:00:00.000Z', 'Expira em 05h30', 'Expira em 5 horas e 30 minutos'],
    ['2026-03-11T18:10:00.000Z', 'Vál. (até 11/03/2026)', 'Válido até 11 de Março de 2026'],
    ['2026-03-10T18:00:00.000Z', 'Vál. (até 10/03/2026)', 'Válido até 10 de Março de 2026'],
  ])('%s reads "%s"', (endsAt, shown, spoken) => {
    const { textKey, date, spokenKey, spokenDate } = endOf(endsAt);
    expect(getText(textKey, { date })).toBe(shown);
    expect(getText(spokenKey, { date: spokenDate })).toBe(spoken);
  });

  test('makes it expire, unless it is completed', () => {
    // 18:00 is half an hour ago and 19:00 half an hour ahead, although both strings are marked as
    // UTC.
    expect(isExpired('2026-03-10T18:00:00.000Z', false)).toBe(true);
    expect(isExpired('2026-03-10T18:00:00.000Z', true)).toBe(false);
    expect(isExpired('2026-03-10T19:00:00.000Z', false)).toBe(false);
  });
});
