import { useSandbox } from '../test/sandbox';

const sandbox = useSandbox();

test('an unknown path is a 404 and named in the log', async () => {
  const response = await fetch(`${sandbox.url}/api/nothing?secret=1`, { method: 'POST', body: 'x' });
  expect(response.status).toBe(404);
  expect(sandbox.world.log).toEqual(['404 POST /api/nothing']);
});
