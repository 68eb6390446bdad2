/*
 * Checks the three results of pushToBrowser against a mocked window.open: true for an https
 * address, false for addresses it refuses, and null when opening throws.
 */
import { isWebAddress } from './addresses';
import { pushToBrowser } from './openPage';

test('opens only addresses with an allowed scheme', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  expect(await pushToBrowser('https://example.com/a')).toBe(true);
  expect(open).toHaveBeenCalledTimes(1);
  for (const address of ['javascript:alert(1)', 'file:///etc/hosts', 'intent://x', 'market://details?id=x', '/a', '']) {
    expect(await pushToBrowser(address), address).toBe(false);
  }
  // Still the one call from the https address: none of the six refused ones reached window.open.
  expect(open).toHaveBeenCalledTimes(1);
  open.mockImplementation(() => {
    throw new Error('blocked');
  });
  expect(await pushToBrowser('http://example.com')).toBeNull();
  open.mockRestore();

  expect(['HTTPS://a', 'http://a', 'data:text/html,a', 'javascript:a', 'tel:1'].filter(isWebAddress)).toHaveLength(2);
});
