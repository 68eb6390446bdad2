import { useSandbox } from '../../../test/sandbox';
import { sendToVendor, flushEvents } from './sendToVendor';

const sandbox = useSandbox();

test('a full queue keeps its events while a batch is being sent', async () => {
  const send = (from: number, to: number) => {
    for (let event = from; event < to; event++) sendToVendor('test', String(event));
  };
  send(0, 500);
  const sending = flushEvents();
  send(500, 530);
  await sending;
  while (sandbox.events('test').length < 530) {
    const before = sandbox.events('test').length;
    await flushEvents();
    if (sandbox.events('test').length === before) break;
  }
  expect(sandbox.events('test').map(({ event }) => Number(event))).toEqual(Array.from({ length: 530 }, (_, i) => i));
});
