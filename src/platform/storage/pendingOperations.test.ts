/*
 * Checks that two kinds of operation and two customers can share one stored list, and how that
 * list survives failed reads and broken content.
 */
import { keyValue } from './keyValue';
import { pendingOperations, removePendingOperations } from './pendingOperations';

test('keeps the operations of each customer side by side', async () => {
  // Both records ask for the customer at each call, so assigning this variable switches them
  // together.
  let customer = 'ana';
  const [orders, redeems] = ['order', 'redeem'].map((kind) => pendingOperations<number>(kind, () => customer));
  // The saves start together. If they didn't run in order, several would read the same list and
  // overwrite each other's entries.
  await Promise.all([orders!.save('1', 10), orders!.save('2', 20), redeems!.save('1', 30), orders!.save('1', 40)]);
  customer = 'bruno';
  await orders!.save('2', 50);
  await orders!.remove('1');
  expect([...(await orders!.restore())]).toEqual([['2', 50]]);

  customer = 'ana';
  // Saving "1" again replaced 10 with 40 and moved the entry to the end, hence 2 before 1.
  expect([...(await orders!.restore())]).toEqual([
    ['2', 20],
    ['1', 40],
  ]);
  await orders!.remove('2');
  expect([(await orders!.restore()).size, (await redeems!.restore()).size]).toEqual([1, 1]);
  await removePendingOperations(({ customerId }) => customerId === 'ana');
  expect((await redeems!.restore()).size).toBe(0);
  customer = 'bruno';
  expect((await orders!.restore()).size).toBe(1);
});

test('a storage that fails for a moment loses no operation, and a broken record is replaced', async () => {
  const orders = pendingOperations<number>('order', () => 'ana');
  await orders.save('1', 10);
  const read = vi.spyOn(keyValue, 'getItem').mockRejectedValue(new Error('busy'));
  // The change fails while reading and so writes nothing, which leaves the stored list with 10
  // untouched.
  await orders.save('2', 20);
  expect((await orders.restore()).size).toBe(0);
  read.mockRestore();
  expect([...(await orders.restore())]).toEqual([['1', 10]]);

  // "null" is valid JSON but can't be spread into a list, so reading falls back to an empty one.
  await keyValue.setItem('PENDING_OPERATIONS', 'null');
  await orders.save('3', 30);
  expect([...(await orders.restore())]).toEqual([['3', 30]]);
});
