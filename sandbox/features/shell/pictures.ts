/*
 * Answers requests for pictures with SVG made on the spot or, for rewards, read from a folder.
 * Each route shares one wrapper, which takes the name from the address, calls a drawing function
 * and turns a missing result into a 404. Found pictures may be cached for a day.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { type BannerName, banners, drawBanner } from '../../pictures/banners.ts';
import { drawCardBanner } from '../../pictures/cardBanners.ts';
import { cropOf, drawGood, type GoodName, goods } from '../../pictures/goods.ts';
import { drawPerson, people, type PersonName } from '../../pictures/people.ts';
import { frame } from '../../pictures/shapes.ts';
import { type Answer, type Call, type Feature } from '../../routes.ts';

const missing: Answer = { status: 404, body: { message: 'no such picture' } };

const svg = (body: string): Answer => ({
  status: 200,
  body,
  headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' },
});

const rewards = join(import.meta.dirname, '../../pictures/rewards');

/** Missions, prizes and invitations, some of them drawn for each brand. */
function drawReward(name: string, brand: string) {
  // The name becomes part of a file path, so it may hold just letters, digits, "_" and "-". A
  // slash or a dot ends in a 404.
  if (!/^[\w-]+$/.test(name)) return undefined;
  // The brand's own drawing goes first: 'cinema' for 'ru' tries cinema-ru.svg, then cinema.svg.
  for (const file of [`${name}-${brand}.svg`, `${name}.svg`]) {
    try {
      return readFileSync(join(rewards, file), 'utf8');
    } catch {
      // Not drawn under this name.
    }
  }
  return undefined;
}

/** The image server: products and banners, drawn when asked for; it resizes nothing, they are vectors. */
export const pictures: Feature = ({ brand }) => {
  // Makes a route's handler from a drawing function. The function gets the name without '.svg' and
  // says "unknown" by returning undefined.
  const named = (draw: (name: string) => string | undefined) => (call: Call) => {
    const drawing = draw(call.params.file!.replace(/\.svg$/, ''));
    return drawing ? svg(drawing) : missing;
  };
  const good = named((name) =>
    name in goods ? frame(drawGood(name as GoodName), 200, 200, cropOf(name as GoodName)) : undefined,
  );
  const banner = named((name) => (name in banners ? drawBanner(name as BannerName, brand) : undefined));
  const person = named((name) => (name in people ? frame(drawPerson(name as PersonName)) : undefined));
  const campaign = named((name) => {
    // 'first-purchase-cart' gives the journey 'first-purchase' and the place 'cart'. Without a
    // match both are undefined, and the answer is a 404.
    const [, journey, place] = /^(pre-approved|first-purchase)-(home|cart)$/.exec(name) ?? [];
    return journey && drawCardBanner(journey as 'pre-approved' | 'first-purchase', place === 'home', brand);
  });
  return {
    'GET /api/image/cartao/:file': campaign,
    'GET /api/image/pessoas/:file': person,
    'GET /api/image/premios/:file': named((name) => drawReward(name, brand)),
    'GET /api/image/produtos/:file': good,
    'GET /api/image/banners/:file': banner,
    'GET /api/image-new/produtos/:file': good,
    'GET /api/image-new/banners/:file': banner,
  };
};
