/*
 * Tests the params context through its hook alone, without any page. Each call of `visit` mounts a
 * new provider, so state carries over within a visit but not between visits.
 */
import { act, renderHook } from '@testing-library/react';

import { ParamsProvider, useParams } from '../providers/ParamsProvider';

const visit = () => renderHook(useParams, { wrapper: ParamsProvider });

test("the host's name follows its code; an unknown code keeps the previous name", () => {
  const { result } = visit();
  // One provider sees all the codes in turn, so their order matters: `XX` keeps the name set by
  // `FV`, and `SD` the one set by `SL`.
  const names = ['RU', 'KE', 'FV', 'XX', 'SL', 'SD', '', 'OB'].map((code) => {
    act(() => result.current.setPartner(code));
    return result.current.partnerFriendlyName;
  });
  expect(names).toEqual(['Ruvena', 'Kelmar', 'Farmavia', 'Farmavia', 'Saludra', 'Saludra', 'Saludra', 'Orby']);
});

test('functions are stored without being called, and each visit starts with the defaults', () => {
  const { result, unmount } = visit();
  const onGoBack = vi.fn();
  const logEvent = { logEvent: vi.fn() };
  act(() => {
    // A React state setter calls any function it is given as an updater, so the provider has to
    // wrap callbacks to store them.
    result.current.setOnGoBack(onGoBack);
    result.current.setOnGoPartnerHome(onGoBack);
    result.current.setAnalyticsObject(logEvent);
    result.current.setExpiredOrbyControl(false);
  });
  expect(result.current).toMatchObject({ onGoBack, onGoPartnerHome: onGoBack, analytics: logEvent });
  expect(onGoBack).not.toHaveBeenCalled();
  unmount();

  const next = visit().result.current;
  expect(next).toMatchObject({ initialRoute: 'Home', expiredOrbyControl: true, onGoPartnerHome: undefined });
  // The default `onGoBack` can be called without a host and does nothing visible.
  expect(next.onGoBack()).toBeUndefined();
  expect(onGoBack).not.toHaveBeenCalled();
});

test('there are no params outside the programme', () => {
  // Without the provider the hook returns an empty object instead of throwing.
  expect(renderHook(useParams).result.current).toEqual({});
});
