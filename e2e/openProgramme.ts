import type { Page } from '@playwright/test';

import { openSignedIn } from './signedIn.ts';

/** Opens the partner programme as a signed-in customer, from the prizes. */
export async function openProgramme(page: Page, sandbox: Parameters<typeof openSignedIn>[1], cpf?: string) {
  await openSignedIn(page, sandbox, cpf);
  await page.goto('/meus-premios');
  await page.getByText('Pular tutorial').click();
  await page.getByRole('link', { name: 'Minhas Trocas' }).click();
  // Loading pages have a back button as well, which leaves the programme.
  await page.getByRole('tab', { name: 'Recentes' }).waitFor();
}
