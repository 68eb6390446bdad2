import { cpSync, readFileSync, writeFileSync } from 'node:fs';

import { openSignedIn } from '../signedIn';
import { atHome, expect, test } from '../test';

test('an outdated app links to the app store @brands', async ({ page, sandbox, context }) => {
  const { settings } = sandbox.world;
  const notice = page.getByText('Atualize seu aplicativo');
  const home = atHome(page);
  await context.route('https://play.google.com/**', (route) => route.fulfill({ body: 'store' }));

  settings['version:web'] = '0.9.9';
  await openSignedIn(page, sandbox);
  await expect(home).toBeVisible();
  await expect(notice).toBeHidden();

  settings['version:web'] = '1.0.0';
  await page.goto('/meus-premios');
  await expect(notice).toBeVisible();
  const store = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'ATUALIZAR' }).click();
  expect((await store).url()).toContain(`id=com.example.${sandbox.world.brand === 'ke' ? 'kelmar' : 'ruvena'}`);
  await page.goBack();
  await page.keyboard.press('Escape');
  await expect(notice).toBeVisible();
  // The deep link that opened the app was ignored.
  await expect(page.getByRole('heading', { name: 'Zuvi Vodidud', includeHidden: true })).toHaveCount(0);
});

test('installs updates immediately or at the next start, and rolls back broken ones', async ({
  page,
  sandbox,
}, info) => {
  test.slow();
  const release = (id: string, changed: (html: string) => string) => {
    const folder = info.outputPath(id);
    cpSync(sandbox.world.web.folder, folder, { recursive: true });
    writeFileSync(`${folder}/index.html`, changed(readFileSync(`${folder}/index.html`, 'utf8')));
    return { id, folder };
  };
  const titled = (id: string) => release(id, (html) => html.replace(/<title>.*?<\/title>/, `<title>${id}</title>`));
  const home = atHome(page);

  // A mandatory update covers the app while it downloads, and restarts it.
  await page.route('**/_expo/**/index-*.js', async (route) => {
    if (route.request().resourceType() === 'fetch') await new Promise((resolve) => setTimeout(resolve, 1500));
    await route.continue();
  });
  sandbox.world.offerUpdate({ ...titled('v2'), isMandatory: true });
  await openSignedIn(page, sandbox);
  await expect(page.getByRole('progressbar', { name: 'Instalando atualização, aguarde.' })).toBeVisible();
  await expect(page).toHaveTitle(/v2$/);
  await expect(home).toBeVisible();

  // The page has already checked for updates and won't do so again until it is reloaded.
  await expect.poll(() => sandbox.world.requests.filter((one) => one.includes('/updates')).length).toBe(2);

  // An optional update is applied at the next start.
  const downloaded = page.waitForFunction(() => localStorage.getItem('waitingUpdate'));
  sandbox.world.offerUpdate({ ...titled('v3'), isMandatory: false });
  await page.reload();
  await downloaded;
  await expect(page).toHaveTitle(/v2$/);
  await expect(home).toBeVisible();
  await page.reload();
  await expect(page).toHaveTitle(/v3$/);
  await expect(home).toBeVisible();

  // An update that doesn't start is rolled back and not installed again.
  const broken = release('v4', () => '<title>v4</title>');
  sandbox.world.offerUpdate({ ...broken, isMandatory: true });
  await page.reload();
  await expect(page).toHaveTitle(/v4$/);
  for (let start = 0; start < 2; start++) {
    await page.reload();
    await expect(page).toHaveTitle(/v3$/);
    await expect(home).toBeVisible();
  }
});
