/*
 * Plays one long visit in which a customer gives new contact data, photographs her document's
 * front and back and herself, and asks for a new password. Two refusals come on the way: a wrong
 * name, and a server error on sending. The sandbox supplies her account, the sent messages and a
 * list of faults, while a request listener collects the photos as they leave the browser. The
 * steps build on each other, since the last part needs the request that the middle part sent.
 */
import type { Page } from '@playwright/test';

import { cameraOn } from '../camera.ts';
import { expect, test } from '../test';

const ANA = '529.982.247-25';

test.use(await cameraOn('document', [[{ text: 'RG 12.345.678-9', format: 'QRCode', x: 195, y: 410, dot: 5 }]]));

/**
 * `next` is the test id of a button on the page that follows the shot. Waiting for it lets the
 * caller go on at once.
 */
async function takePhoto(page: Page, next: string) {
  // The shutter does nothing before the camera has started.
  const video = page.locator('video');
  // 4 is HAVE_ENOUGH_DATA, the highest readyState. The stream starts asynchronously, so the value
  // is polled.
  await expect.poll(() => video.evaluate(({ readyState }: HTMLVideoElement) => readyState)).toBe(4);
  await page.getByTestId('capture-step:button:take-picture').click();
  await expect(page.getByTestId(next)).toBeVisible();
}

test('a customer without phone and e-mail proves her identity with photos, after two refusals', async ({
  page,
  sandbox,
}) => {
  // The camera starts five times.
  test.slow();
  const { faults, accounts, messages } = sandbox.world;
  const customer = accounts.byCpf(ANA)!;
  const field = (name: string) => page.getByTestId(`forgot-password:update-data:${name}`);
  const next = page.getByTestId('forgot-password:button-continue-step1');
  const photos: unknown[] = [];
  page.on('request', (request) => {
    // Requests without a body must be left out, because postDataJSON() gives null for them and the
    // destructuring below would throw.
    if (!request.url().endsWith('/recovery/photo/password')) return;
    const { photoDocumentFront, photoDocumentBack, photoDocumentSelfie } = request.postDataJSON();
    photos.push(photoDocumentFront, photoDocumentBack, photoDocumentSelfie);
  });

  await page.goto('/');
  await page.getByRole('button', { name: 'Entre ou cadastre-se' }).click();
  await page.getByTestId('initialAuthFormCredentialInput').fill(ANA);
  await page.getByRole('button', { name: 'Entrar' }).click();
  await page.getByRole('link', { name: 'Esqueci minha senha' }).click();
  await page.getByRole('link', { name: 'Não tenho zure acesso' }).click();

  await field('name').fill('Beatriz');
  await field('email').fill('nova@example.com');
  await field('cellphone').fill('11987654329');
  await field('birthdate').fill('12042020');
  // The date of 2020 is what blocks the form: the wrong name is still there when the button works
  // two lines below.
  await expect(next).toBeDisabled();
  // An ISO date such as 1990-05-09 is cut to ten characters, split and reversed, which gives
  // 09051990, the order in which the field is typed.
  await field('birthdate').fill(customer.birthDate.slice(0, 10).split('-').toReversed().join(''));
  await next.click();
  await expect(page.getByText('Nome não confere com o cadastro')).toBeVisible();
  await expect(field('name')).toBeFocused();
  await field('name').fill(customer.firstName);
  await next.click();

  await expect(page.getByText(`Muito bem, ${customer.firstName}!`)).toBeVisible();
  await page.getByTestId('send-document-front-step:button:take-picture').click();
  await takePhoto(page, 'preview-front-step:button:continue');
  await expect(page.getByAltText('Prévia da foto tirada da frente')).toBeVisible();
  await page.getByRole('button', { name: 'TIRAR OUTRA FOTO' }).click();
  await takePhoto(page, 'preview-front-step:button:continue');
  await page.getByTestId('preview-front-step:button:continue').click();
  await page.getByTestId('send-document-verse-step:take-picture').click();
  await takePhoto(page, 'preview-verse-step:button:continue');
  await page.getByTestId('preview-verse-step:button:continue').click();
  await page.getByTestId('send-document-selfie-step:button:take-picture').click();
  await takePhoto(page, 'preview-selfie-step:button:continue');
  await page.getByTestId('preview-selfie-step:button:continue').click();

  const confirm = page.getByTestId('send-document:button-confirm');
  // From the summary, a retake leads straight back to the summary, without the preview step in
  // between.
  await page.getByRole('button', { name: 'Tirar nova foto' }).first().click();
  await takePhoto(page, 'send-document:button-confirm');
  await page.getByRole('button', { name: '1. Foto da frente' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).click();
  await expect(confirm).toBeDisabled();
  // all() lists the boxes present at that moment and doesn't wait, so it must run after the
  // summary is shown.
  for (const box of await page.getByRole('checkbox').all()) await box.click();

  // The fault is used up by the first attempt. The second click sends the same photos again, which
  // makes two requests of three photos, six in all.
  faults.push({ path: 'POST /api/ecommerce/:brand/client/recovery/photo/password', status: 500, times: 1 });
  await confirm.click();
  await expect(page.getByText('Ops! Ocorreu um erro inesperado.')).toBeVisible();
  await confirm.click();
  await expect(page.getByText('Solicitação concluída')).toBeVisible();
  await page.getByRole('button', { name: 'ENTENDI' }).click();
  // The answer goes to the address typed in the form, not to one that the account had before.
  expect(messages.at(-1)?.to).toBe('nova@example.com');
  // JPEG files, which the browser never stored.
  expect(photos).toHaveLength(6);
  // "/9j/" is how the JPEG start bytes FF D8 FF look in base64. The anchor rules out a data URL
  // prefix, and the 1000 further characters rule out an empty picture.
  for (const photo of photos) expect(photo).toMatch(/^\/9j\/.{1000}/);
  expect(await page.evaluate(() => JSON.stringify(Object.entries(localStorage)))).not.toContain('/9j/');

  // While the review is pending, no other request can be sent.
  await page.getByRole('button', { name: 'Entre ou cadastre-se' }).click();
  await page.getByTestId('initialAuthFormCredentialInput').fill(ANA);
  await page.getByRole('button', { name: 'Entrar' }).click();
  await page.getByRole('link', { name: 'Esqueci minha senha' }).click();
  await page.getByRole('link', { name: 'Não tenho zure acesso' }).click();
  await expect(page.getByText('Solicitação já efetuada')).toBeVisible();
});
