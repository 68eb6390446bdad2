import settings from '#settings';

import { BalanceService } from '..';
import { useSandbox } from '../../../test/sandbox';

const ANA = '52998224725';
const GABRIELA = '28625587887';
const BALANCES = 'GET /api/orby/app/v3/orby/members/:cpf/pointBalances/';

const sandbox = useSandbox();

function requestBalance(cpf = ANA, owner = cpf) {
  const { accounts } = sandbox.world;
  const service = new BalanceService(`Bearer ${accounts.signIn(accounts.byCpf(owner)!).access_token}`);
  return service.getBalance(cpf, settings.ENV_ORBY, 'RU');
}

test('formats the balance; members without an account have the number 0', async () => {
  sandbox.world.orby.balances.set(ANA, 1_234_567);
  expect((await requestBalance()).items?.[0]?.Balance).toBe('1.234.567');
  sandbox.world.orby.balances.set(ANA, 0);
  expect((await requestBalance()).items?.[0]?.Balance).toBe('0');
  expect(await requestBalance(GABRIELA)).toMatchObject({
    items: [{ Balance: 0, PointType: 'orby' }],
    count: 1,
    hasMore: false,
  });
});

test('formats the points that expire next', async () => {
  const { accounts } = sandbox.world;
  const service = new BalanceService(`Bearer ${accounts.signIn(accounts.byCpf(ANA)!).access_token}`);
  expect(await service.getPointsToExpire(ANA, settings.ENV_ORBY, 'RU')).toEqual([{ AccrualedTotal: '1.200' }]);
});

test('rejects missing arguments before any request, and error responses', async () => {
  const missing = [
    [' ', ANA, 'development', 'RU', 'Token jwt inválido'],
    ['Bearer 1', '', ' ', '', 'CPF inválido'],
    ['Bearer 1', ANA, ' ', 'RU', 'Ambiente inválido'],
    ['Bearer 1', ANA, 'development', '', 'Parceiro inválido'],
  ] as const;
  for (const [token, cpf, environment, partner, message] of missing) {
    await expect(new BalanceService(token).getBalance(cpf, environment, partner)).rejects.toThrow(message);
  }
  expect(sandbox.requests('orby')).toEqual([]);

  await expect(requestBalance(ANA, GABRIELA)).rejects.toThrow('403');
  sandbox.fail(BALANCES, { status: 503 });
  await expect(requestBalance()).rejects.toThrow('503');
});
