/*
 * Tests what the host receives: events with the member's data, user properties, cleaned labels and
 * bands of points. The first two tests visit the programme in the sandbox and register callbacks
 * as a host would; the others call `sanitize` and `pointsBand` directly.
 */
import { act } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { clearMember } from '../services/member';
import { partnerStorage } from '../services/partnerStorage';
import { loadBalance } from '../store/balance';
import { orbyStore } from '../store/orbyStore';
import { pointsBand } from './memberProperties';
import { sanitize } from './sanitize';

const ANA = '52998224725';
const sandbox = useSandbox();
afterEach(() => clearMember());

test('sends events to the host once the member is loaded, with the member’s data', async () => {
  const visit = await visitPartner(sandbox);
  const [heard, properties]: [unknown[], unknown[]] = [[], []];
  visit.now.setAnalyticsFunction((name, payload) => heard.push([name, JSON.parse(payload)]));
  visit.now.setUserPropertyRDFunction((...property) => properties.push(property));
  // Without a loaded member this event is dropped, not held back: it is also absent from the list
  // expected at the end.
  visit.now.trackScreenView('page_view', 'home');
  expect(heard).toEqual([]);

  await act(() => visit.now.getUser());
  act(() => void orbyStore.dispatch(loadBalance(ANA)));
  await vi.waitFor(() =>
    expect(properties).toEqual([
      ['status_cadastro', 'ativo'],
      ['faixa_de_pontos', 'acima_10001'],
    ]),
  );
  // The payload is set only after the install id has been obtained, so tracking earlier would send
  // nothing.
  await vi.waitFor(async () => expect(await partnerStorage.get('@clientInstallId')).toMatch(/^[\da-f-]{36}$/));

  visit.now.trackScreenView('page_view', 'home');
  // The kind must be exactly `page_view`, so this call leaves no entry in `heard`.
  visit.now.trackScreenView('page-view', 'home');
  visit.now.trackLogEvent('Home', 'clique:card:home', 'Juntar\n orby');
  visit.now.trackLogExtraEvent('view_item', { value: 3990 });
  const member = {
    user_id: '30000001001',
    client_id: await partnerStorage.get('@clientInstallId'),
    user_properties: { dimension2: { value: '12345' }, dimension3: { value: 'ora-mem-status-active' } },
  };
  const event = (name: string, params: object) => [name, { events: [{ name, params }], ...member }];
  expect(heard).toEqual([
    event('page_view', { pageName: '/orby-app/embedded-ru/home/' }),
    event('event', {
      eventCategory: '/orby-app:embedded-ru:home',
      eventAction: 'clique:card:home',
      eventLabel: 'juntar-orby',
    }),
    event('view_item', { value: 3990 }),
  ]);
});

test('ignores errors of the host’s callback, and cleans the labels of interactions', async () => {
  const visit = await visitPartner(sandbox);
  // If the error escaped, `analyticsRDEvent` would throw and fail the test before its expectation
  // is reached.
  const onInteraction = vi.fn(() => {
    throw new Error("the host's fault");
  });
  visit.now.setAnalyticsRDFunction(onInteraction);
  visit.now.analyticsRDEvent('interaction', { eventAction: 'clicou', eventLabel: 'Maçã & Cia.' });
  expect(onInteraction).toHaveBeenCalledWith('interaction', { eventAction: 'clicou', eventLabel: 'maca-e-cia' });
});

// Each inner space becomes a hyphen of its own: `a _ b` loses the underscore and keeps two
// hyphens. Outer spaces vanish, and `$` turns into `s`.
test.each([
  ['Vale-Presente (R$ 50,00)!', 'vale-presente-rs-5000'],
  ['a _ b', 'a--b'],
  [' d’Água ', 'dagua'],
])('the label "%s" is sent as "%s"', (label, clean) => expect(sanitize(label)).toBe(clean));

test('reports points in bands', () => {
  // The values lie on both sides of band limits: 250 and 251, 10,000 and 10,001.
  expect([250, 251, 500, 10_000, 10_001].map(pointsBand)).toEqual([
    'ate_250',
    '251_a_500',
    '251_a_500',
    '5001_a_10000',
    'acima_10001',
  ]);
});
