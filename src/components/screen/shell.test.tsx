/*
 * Tests two components without a navigator: the section that switches features on the device, and
 * the footer that ignores repeated taps. Both are driven through `press`, which clicks by role and
 * accessible name. The first test changes shared settings and services, so it puts them back at
 * the end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import settings from '#settings';
import { LocalFeatureToggleSection } from '@/components/forms/LocalFeatureToggleSection';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { StorageService } from '@/core/storage/StorageService';
import { OMSToggleService } from '@/core/toggles/OMSToggleService';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVNavigationFooter } from './ZOVNavigationFooter';

/**
 * Throws if no element or more than one matches, and waits for the updates that the click causes.
 */
const press = (role: string, name: string) => act(async () => void fireEvent.click(screen.getByRole(role, { name })));
const oms = "Ativar as funcionalidades e API's do OMS";
const newHome = 'Ativar as funcionalidades do novo início';

beforeEach(() => configureTheme());

test('a build for testing switches features on the device', async () => {
  const { rerender } = render(<LocalFeatureToggleSection />);
  expect(screen.queryByRole('link')).toBeNull();

  // The cast only makes the shared settings object writable; the component shows the change on its
  // next render.
  const switchable = settings as { LOCAL_FEATURE_TOGGLE_ENABLED: boolean };
  switchable.LOCAL_FEATURE_TOGGLE_ENABLED = true;
  try {
    await act(async () => rerender(<LocalFeatureToggleSection />));
    await press('link', 'Configurações de Ambiente');
    await press('checkbox', newHome);
    // This switch is stored at once, as text, without closing the sheet.
    expect(await StorageService.getString(ZOVStorageEnum.IS_NEW_HOME_ACTIVE)).toBe('true');
    // Applies only once the sheet is closed.
    await press('checkbox', oms);
    expect(OMSToggleService.isActive()).toBe(false);
    await press('button', 'Fechar');
    expect(OMSToggleService.isActive()).toBe(true);
    expect(screen.queryByRole('checkbox')).toBeNull();
  } finally {
    // In `finally`, so a failed assertion doesn't leave the feature active for later tests.
    await OMSToggleService.updateValue(false);
    switchable.LOCAL_FEATURE_TOGGLE_ENABLED = false;
  }
});

test('quick taps on the footer open one screen until this one is back', async () => {
  const discounts = vi.fn();
  const menu = vi.fn();
  const footer = (isScreenFocused: boolean) => (
    <ZOVNavigationFooter
      onHomePress={undefined}
      openMenu={menu}
      pushToMyDiscout={discounts}
      pushToQRCodeReader={discounts}
      pushToEcom={discounts}
      isEcomDisabled
      isScreenFocused={isScreenFocused}
    />
  );
  const { rerender } = render(footer(true));
  // The three destinations share one mock, so a single call means that the first press blocked the
  // others. The menu has its own mock and still opens.
  for (const name of ['Descontos', 'Leitor de QR code ou Bar code', 'Zedori dodeve', 'Menu'])
    await press('button', name);
  expect([discounts.mock.calls.length, menu.mock.calls.length]).toEqual([1, 1]);

  // Losing and regaining focus is what unlocks the footer.
  rerender(footer(false));
  await act(async () => rerender(footer(true)));
  await press('button', 'Descontos');
  expect(discounts).toHaveBeenCalledTimes(2);
});
