/*
 * Runs the prize screens inside the whole app against a sandbox server, and checks what the
 * customer reads on them. Each test signs in through openHome, then moves by link, press or
 * navigation call. Failures are switched on per endpoint and healed again, to see whether the
 * screens recover. Tests that are not about the tour mark it as seen in the storage before they
 * open the prizes.
 */
import { fireEvent, screen } from '@testing-library/react';

import settings from '#settings';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { redirectDeepLink } from '@/core/links/actions';
import { FIDELITY_STACK, pushToMyPrizes, pushToMyPrizesEarn, replaceToHome } from '@/core/navigation/fidelityStack';
import { replaceToMyPrizes } from '@/core/navigation/myPrizesStack';
import { goBack } from '@/core/navigation/navigate';
import { StorageService } from '@/core/storage/StorageService';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';

import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { trackedEvents } from '../../../../../test/trackedEvents';

const GRAPHQL = 'POST /api/my-prizes/graphql';
const BALANCE = 'GET /api/orby/app/v3/orby/members/:cpf/pointBalances/';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * Looks for all matches, since a screen lower in the stack may show the same text, and a search
 * for a single one would then throw.
 */
const seeText = (text: string | RegExp) => screen.findAllByText(text, undefined, { timeout: 15_000 });
/**
 * Presses the last match, which belongs to the screen opened most recently when lower ones have a
 * control of the same name.
 */
const press = async (role: 'button' | 'link', name: string | RegExp) =>
  fireEvent.click((await screen.findAllByRole(role, { name }, { timeout: 15_000 })).at(-1)!);

async function openHome(isNewLayout = true) {
  // Gives the same answer for every boolean flag, not just the layout, and has to be in place
  // before the app starts.
  vi.spyOn(RemoteConfigService, 'getBoolean').mockReturnValue(isNewLayout);
  await app.signIn();
  await app.start();
  await app.shown('Início');
}
afterEach(() => void vi.restoreAllMocks());

test('every link to the prizes opens them, the first time with the tour', async () => {
  const follow = (path: string) => app.dispatch(redirectDeepLink(`https://${settings.URL_SITE}/meus-premios${path}`));
  await openHome();
  follow('');
  await app.shown('Tutorial Meus Premios');
  replaceToMyPrizes();
  await app.shown('Meus Premios');
  expect(await StorageService.getObject(ZOVStorageEnum.MY_PRIZES)).toBe(true);
  // The tour was replaced, so going back leaves the prizes.
  goBack();
  await app.shown('Início');
  // A path for a month and one for a product both end on the prizes themselves. The tour does not
  // return, as it is stored as seen.
  for (const path of ['/mes/atual', '/produto/123']) {
    follow(path);
    await app.shown('Meus Premios');
    goBack();
    await app.shown('Início');
  }
});

test('a failed balance is shown, and refetched each time the screen is shown', async () => {
  await StorageService.setObject(ZOVStorageEnum.MY_PRIZES, true);
  sandbox.fail(BALANCE, { status: 503 });
  await openHome();
  pushToMyPrizes();
  await app.shown('Meus Premios');
  // More than one match is expected, because the home below shows the message as well as the
  // prizes.
  await vi.waitFor(() => expect(screen.getAllByText('Ops! Saldo em Atualização').length).toBeGreaterThan(1));
  sandbox.heal();
  await press('link', 'Ganhe no Ruvena');
  await app.shown('Ganhe Zuvi Vodidud');
  await seeText(/A cada 10 reais na mesma compra, você ganha 5 pontos orby/);
  goBack();
  // Going back gives the prizes focus again, and the new fetch clears the message on both screens.
  await vi.waitFor(() => expect(screen.queryByText('Ops! Saldo em Atualização')).toBeNull());

  // Once known, the points stay on this page. Only the home below shows the failure.
  sandbox.fail(BALANCE, { status: 503 });
  await press('link', 'Ganhe no Ruvena');
  await app.shown('Ganhe Zuvi Vodidud');
  goBack();
  await seeText('Ops! Saldo em Atualização');
  expect(screen.getAllByText('Ops! Saldo em Atualização')).toHaveLength(1);
  await seeText('12.345');
  const views = (await trackedEvents(sandbox, 'firebase')).filter(
    ({ payload }) => payload.screenName === FIDELITY_STACK.SCREEN.MY_PRIZES,
  );
  // The screen gained focus three times, yet may count as one view at most.
  expect(views.length).toBeLessThanOrEqual(1);
});

test('a failed preview shows the maintenance message, and no invitation to join', async () => {
  // Only the preview fails here. The message about the balance still appears, because the saga
  // stores the two together or not at all.
  sandbox.fail(GRAPHQL);
  await openHome();
  await seeText('Ops! Saldo em Atualização');
  await seeText('Meus Orby em manutenção');
  expect(screen.queryByText('Saiba zure')).toBeNull();
  expect(screen.queryByText(/Código de Segurança/)).toBeNull();
  sandbox.heal();
  replaceToHome();
  await seeText('12.345');
});

test('the security code is hidden until it is revealed', async () => {
  await openHome();
  await seeText('••••');
  await press('button', 'Exibir pin code');
  await seeText('481001');
  await press('button', 'Ocultar pin code');
  await seeText('••••');
});

test('the older layout shows the benefit of the mission, or a campaign instead', async () => {
  await StorageService.setObject(ZOVStorageEnum.MY_PRIZES, true);
  // This progress is enough to unlock the benefit, so the campaign set later has something to
  // replace.
  sandbox.world.prizes.progress.set('1001', 150);
  await openHome(false);
  await seeText('Benefício desbloqueado');
  expect(screen.queryByText('Agora você pode ganhar pontos em todas as compras.')).toBeNull();
  sandbox.world.prizes.promotionalRule = {
    moneyAmount: 10,
    orby: 20,
    startsAt: '2026-03-05T00:00:00',
    endsAt: '2026-03-12T23:59:59',
    isLinkedToGoal: false,
  };
  // Opening the prizes fetches the preview again, which brings in the campaign: 10 spent now earns
  // 20 points, and the text must show both numbers.
  pushToMyPrizes();
  await seeText('Zure parceiros Orby');
  await press('button', 'Ver zure');
  await seeText(/ganha 20 orby a cada R\$ 10,00 em compras/);
  expect(screen.queryByText('Benefício desbloqueado')).toBeNull();
});

test('the explanation opened by its own link knows the rule', async () => {
  await openHome();
  // Goes straight from the home to the explanation, without passing through the prizes screen.
  pushToMyPrizesEarn();
  await seeText(/você ganha 5 pontos orby. Este benefício é limitado a 500 pontos/);
});
