/*
 * Tests the welcome page's permission requests and exits with fake native modules. The fakes write
 * their calls to the shared list `asked`, so the tests can check both which calls were made and
 * their order. `Welcome` puts the fakes into the params first and then renders the real page.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useEffect } from 'react';
import { Platform } from 'react-native';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { useParams } from '../providers/ParamsProvider';
import { clearMember } from '../services/member';
import { firstAccessKey, partnerStorage } from '../services/partnerStorage';
import { WelcomePage } from './WelcomePage';

const sandbox = useSandbox();
const asked: string[] = [];
/**
 * Makes a fake method that notes its name and then calls its last argument, if that is a function.
 * Calling back matters on iOS, where `registerApp` runs only from the callback of
 * `registerForAllRemoteNotificationTypes`.
 */
const note =
  (name: string) =>
  (...given: unknown[]) => {
    asked.push(name);
    const callback = given.at(-1);
    if (typeof callback === 'function') callback();
  };
const manager = {
  // Notes the id instead of the method's name, so that a test can check the prefix.
  registerUserId: (id: string) => void asked.push(id),
  registerApp: note('registerApp'),
  registerForAllRemoteNotificationTypes: note('registerForAll'),
  getDeviceID: note('getDeviceID'),
  getAPIKey: note('getAPIKey'),
};
const requester = {
  // Grants only `tracking`, so an accepted policy also proves that the right permission was
  // requested.
  request: (permission: string) => Promise.resolve(permission === 'tracking' ? 'granted' : 'denied'),
};

/** The welcome page with the native modules that the standalone app passes in. */
function Welcome() {
  const { setPushIOManager, setRNPermissionRequest, setPERMISSIONS, PushIOManager } = useParams();
  useEffect(() => {
    setRNPermissionRequest(requester);
    setPERMISSIONS({ IOS: { APP_TRACKING_TRANSPARENCY: 'tracking' } });
    setPushIOManager(manager);
  }, [setPushIOManager, setRNPermissionRequest, setPERMISSIONS]);
  // The page requests permissions once, on mount, and would miss a manager that arrived later.
  return PushIOManager ? <WelcomePage /> : null;
}
const policy = () => partnerStorage.get('@facebookPolicy');

// Empties the list in place, because the fakes hold on to this same array.
beforeEach(() => void asked.splice(0));
afterEach(async () => {
  vi.restoreAllMocks();
  await clearMember();
});

test('registers the device for push messages, asks for the data policy, and is skipped at the next start', async () => {
  const visit = await visitPartner(sandbox, undefined, { Home: Welcome, Login: () => null });
  // The platform isn't iOS here, so the page's own dialog asks for the policy.
  fireEvent.click(await screen.findByRole('button', { name: 'Aceito' }));
  expect(screen.queryByText('Permissões')).toBeNull();
  await vi.waitFor(async () => expect(await policy()).toBe('Onboarding_true'));
  expect(asked).toEqual(['registerApp', 'getDeviceID', 'getAPIKey']);

  fireEvent.click(screen.getByRole('button', { name: 'Entrar ou criar uma conta Orby' }));
  expect(visit.route()?.name).toBe('Login');
  expect(await partnerStorage.get(firstAccessKey)).toBe('false');
  // Loading the user supplies the member number that the push provider waits for.
  await act(() => visit.now.getUser());
  expect(asked.at(-1)).toBe('ORB52998224725');
});

test('uses the system dialog for tracking permission on iOS', async () => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  // Parsed as 17, which is above the limit of 14, so the system dialog is used.
  vi.spyOn(Platform, 'Version', 'get').mockReturnValue('17.2' as never);
  await visitPartner(sandbox, undefined, { Home: Welcome });
  await vi.waitFor(async () => expect(await policy()).toBe('Onboarding_true'));
  expect(asked).toEqual(['registerForAll', 'registerApp', 'getDeviceID', 'getAPIKey']);
  expect(screen.queryByText('Permissões')).toBeNull();
});
