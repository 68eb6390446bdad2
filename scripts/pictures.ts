// Draws the app's pictures, its launcher icons and the logos among its icons: pictures.ts [name]...
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { chromium } from '@playwright/test';

import { chromiumOptions } from './chromium.ts';
import { writeLogoIcons } from './pictures/icons.ts';
import { writePartnerDrawings } from './pictures/partner.ts';
import { pictures } from './pictures/pictures.ts';
import { appIcon, signOnly } from './pictures/signs.ts';
import { type Drawing, svg } from './pictures/svg.ts';

const root = join(import.meta.dirname, '..');
const words = process.argv.slice(2);
const browser = await chromium.launch(chromiumOptions());
const page = await browser.newPage();

async function draw(drawing: Drawing, pixels: number, type: 'webp' | 'png') {
  const height = Math.round((pixels * drawing.height) / drawing.width);
  const source = `data:image/svg+xml,${encodeURIComponent(svg(drawing))}`;
  const encoded = await page.evaluate(
    async ([from, width, tall, mime]) => {
      const image = new Image(width, tall);
      image.src = from;
      await image.decode();
      const canvas = document.createElement('canvas');
      canvas.width = width;
      canvas.height = tall;
      canvas.getContext('2d')?.drawImage(image, 0, 0, width, tall);
      return canvas.toDataURL(mime, 0.9);
    },
    [source, pixels, height, `image/${type}`] as const,
  );
  return Buffer.from(encoded.slice(encoded.indexOf(',') + 1), 'base64');
}

async function save(path: string, drawing: Drawing, pixels: number, type: 'webp' | 'png') {
  const file = join(root, `${path}.${type}`);
  if (words.length > 0 && !words.some((name) => file.includes(name))) return;
  const bytes = await draw(drawing, pixels, type);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, bytes);
  console.log(`${path}.${type}  ${(bytes.length / 1024).toFixed(1)} KB`);
}

// Three pixels per point, the highest density of phones.
for (const [name, [drawing, width]] of Object.entries(pictures))
  await save(`src/theme/images/${name}`, drawing, width * 3, 'webp');
for (const brand of ['ru', 'ke'] as const) {
  await save(`src/environments/${brand}/icon`, appIcon(brand), 1024, 'png');
  await save(`src/environments/${brand}/sign`, signOnly(brand), 1024, 'png');
}
writeLogoIcons();
writePartnerDrawings();
await browser.close();
