/*
 * Checks that reports reach the injected services with formatted names, and that services without
 * the expected methods don't make the caller throw.
 */
import { ownReports } from './ownReports';

test('reports to the given services, and ignores their errors', () => {
  // The fakes share this list, so the expectation also fixes the order of the calls.
  const heard: unknown[] = [];
  const hear = (...what: unknown[]) => void heard.push(what);
  class AdjustEvent {
    readonly token: string;
    constructor(token: string) {
      this.token = token;
    }
  }
  const reports = ownReports({
    analytics: { logEvent: hear, logScreenView: hear },
    Adjust: { trackEvent: hear },
    AdjustEvent,
    AdjustConfig: undefined,
  });
  reports.trackLogEvent('Minha Conta', 'clique:botao', 'Sair da conta');
  // The empty label makes this call return early, so "home" is missing from the expected list.
  reports.trackLogEvent('home', 'clique:botao', '');
  reports.trackScreenView('page_view', 'Minha Conta');
  reports.trackAdjustEvent('abc123');
  expect(heard).toEqual([
    ['event', { eventCategory: 'orby-app:minha-conta', eventAction: 'clique:botao', eventLabel: 'sair-da-conta' }],
    [{ screen_name: '/orby-app/minha-conta/', screen_class: '/orby-app/minha-conta/' }],
    [{ token: 'abc123' }],
  ]);

  const broken = ownReports({ analytics: {}, Adjust: {}, AdjustEvent, AdjustConfig: undefined });
  expect(() => broken.trackLogEvent('home', 'clique:botao', 'sair')).not.toThrow();
});
