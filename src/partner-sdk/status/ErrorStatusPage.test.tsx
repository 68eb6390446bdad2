/*
 * Tests the error page as part of the navigation stack: which page answers the back button, what a
 * second failure shows, and where the default exit leads. The tests open pages through the
 * navigation service and leave the visit when they finish.
 */
import { act, screen } from '@testing-library/react';

import '@/platform/backButton/backButton';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { goBack, navigate } from '../services/navigation';
import { ErrorStatusPage, getExitHandler } from './ErrorStatusPage';

const sandbox = useSandbox();
/**
 * Imitates the browser's back button, which announces itself with a `popstate` event.
 */
const pressBack = () => act(() => void window.dispatchEvent(Object.assign(new Event('popstate'), { state: null })));

test('the back button acts on the top page, such as the help centre', async () => {
  const visit = await visitPartner(sandbox, undefined, { ErrorStatus: ErrorStatusPage, WebView: () => null });
  onTestFinished(() => visit.leave());
  const openHelp = vi.fn(() => navigate('WebView'));
  // Without a `goBack` of its own, the page uses `redirect` for the back button too.
  act(() => navigate('ErrorStatus', { redirect: openHelp }));
  await screen.findByRole('button', { name: 'Entendi' });
  pressBack();
  expect(visit.route()?.name).toBe('WebView');
  pressBack();
  // The second press belonged to the help centre on top, so the error page below must not have run
  // its action again.
  expect(openHelp).toHaveBeenCalledTimes(1);
  act(goBack);
  pressBack();
  expect(openHelp).toHaveBeenCalledTimes(2);
});

test('the outcome of an exchange replaces the text of an error page that is still on the stack', async () => {
  const visit = await visitPartner(sandbox, undefined, { ErrorStatus: ErrorStatusPage, Bag: () => null });
  onTestFinished(() => visit.leave());
  act(() => navigate('ErrorStatus', { title: 'O prêmio' }));
  act(() => navigate('Bag'));
  act(() => navigate('ErrorStatus', { title: 'A troca' }));
  await screen.findByText('A troca');
});

test('in the standalone app the error page goes back', async () => {
  const visit = await visitPartner(sandbox, undefined, { ErrorStatus: ErrorStatusPage });
  onTestFinished(() => visit.leave());
  const leaveProgramme = vi.fn();
  act(() => navigate('Profile'));
  act(() => navigate('ErrorStatus'));
  // Calling the handler directly covers both kinds of app, whichever one `isStandalone` stands for
  // in the test run.
  act(getExitHandler(false, leaveProgramme));
  expect(leaveProgramme).toHaveBeenCalledTimes(1);
  expect(visit.route()?.name).toBe('ErrorStatus');
  act(getExitHandler(true, leaveProgramme));
  expect(visit.route()?.name).toBe('Profile');
});
