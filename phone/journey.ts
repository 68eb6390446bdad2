import { setTimeout } from 'node:timers/promises';

import { startSandbox } from '../sandbox/server.ts';
import type { Answers, Platform } from './device/nativeModules';
import { startPhone } from './device/startPhone';

type Phone = ReturnType<typeof startPhone>;
type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

export const platforms = ['android', 'ios'] as const satisfies Platform[];

/** Runs a journey with its own back-end. It also fails if the phone or the crash reporter received an error. */
export async function withPhone(
  platform: Platform,
  walk: (phone: Phone, sandbox: Sandbox) => Promise<void>,
  answers?: Answers,
) {
  const sandbox = await startSandbox(0, '', { brand: 'ru' });
  // A notice would cover the home.
  sandbox.world.banners['modal-alert'] = [];
  const phone = startPhone(platform, sandbox.url, answers);
  try {
    await walk(phone, sandbox);
    // In the background the app sends its queued reports at once.
    phone.tell('appStateDidChange', { app_state: 'background' });
    await setTimeout(100);
  } finally {
    phone.stop();
    await sandbox.stop();
  }
  const reports = sandbox.world.tracked.filter(({ sdk, event }) => sdk === 'sentry' && event === 'exception');
  expect([...phone.faults, ...reports]).toEqual([]);
}

/** The bell, which only the loyalty home has. */
export const HOME = 'Ícone de Notificação';

/** Signs Ana in on a new phone. */
export async function signIn(phone: Phone) {
  await phone.press('Entre ou cadastre-se');
  await phone.type('CPF cadastrado', '52998224725');
  await phone.press('Entrar');
  await phone.type('Senha', 'Senha@123');
  await phone.press('Entrar');
  await phone.press('Pular tutorial');
  await phone.see(HOME);
}
