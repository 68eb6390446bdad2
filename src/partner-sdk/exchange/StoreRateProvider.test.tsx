/*
 * Checks that the rating request is remembered in storage, and only once a rating service exists.
 */
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { HostContext, ParamsProvider } from '../providers/ParamsProvider';
import { partnerStorage } from '../services/partnerStorage';
import { StoreRateProvider, useStoreRate } from './StoreRateProvider';

/** Mounts the provider with a host that passes this rating service, and requests a rating. */
function start(rate?: () => void) {
  // Without `rate` the host's `Rate` is undefined, the case in which the provider returns early.
  const host = { Rate: rate && { rate } };
  const wrapper = ({ children }: { readonly children: ReactNode }) => (
    <HostContext value={host}>
      <ParamsProvider>
        <StoreRateProvider>{children}</StoreRateProvider>
      </ParamsProvider>
    </HostContext>
  );
  return renderHook(useStoreRate, { wrapper }).result.current.rateInApp();
}

// Each `start` mounts a new provider, so the third call can only be held back by the stored key.
test('asks for a rating once, as soon as a rating service is available', async () => {
  await start();
  expect(await partnerStorage.get('@evaluationStore')).toBeNull();
  const rate = vi.fn();
  await start(rate);
  await start(rate);
  expect(rate).toHaveBeenCalledOnce();
});
