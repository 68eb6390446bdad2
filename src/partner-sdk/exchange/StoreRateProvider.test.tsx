import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { HostContext, ParamsProvider } from '../providers/ParamsProvider';
import { partnerStorage } from '../services/partnerStorage';
import { StoreRateProvider, useStoreRate } from './StoreRateProvider';

/** A start of the programme whose host has this rating service. */
function start(rate?: () => void) {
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

test('a member is asked for a rating once, by the first start that can', async () => {
  await start();
  expect(await partnerStorage.get('@evaluationStore')).toBeNull();
  const rate = vi.fn();
  await start(rate);
  await start(rate);
  expect(rate).toHaveBeenCalledOnce();
});
