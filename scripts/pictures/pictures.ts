/*
 * Builds one table when the module loads: each key is a picture's path without an extension, and
 * each value pairs a finished drawing with a width. The prefix decides the palette: keys under
 * "ru/" that take a brand palette get `colors.ru`, and those under "ke/" get `colors.ke`, so a
 * picture that exists for both brands needs two entries. The width is separate from the drawing's
 * own units: `recovery` draws on 420 units but is listed at 260. Since the drawing functions run
 * during import, an error thrown by one of them stops the whole table from loading.
 */
import { loadFailed, offersBanner, orderCanceled, orderFinish, qrCodeFailed, wines } from './bag.ts';
import { adegaColors, colors, logoGreens, logoReds } from './colors.ts';
import { footerBackground, lineIndicator } from './footer.ts';
import { identification } from './identification.ts';
import { activeClock, check, hourglass, localization, qrCode, qrCodeFinish, rate, shop } from './inStore.ts';
import { adega, casalto, clienteRuvix, clubeKelmar, farmavia, kelmar, orby, ruvena, ruvix, saludra } from './logos.ts';
import { maintenance } from './maintenance.ts';
import { ecoBag, lightbulb, tree } from './nature.ts';
import { recovery } from './recovery.ts';
import { scheduledPurchase, truck } from './scheduledPurchase.ts';
import { badge, qrCodeSign } from './signs.ts';
import { marker, stars, whiteMarker, zoomGesture } from './small.ts';
import { centred, type Drawing } from './svg.ts';
import { welcome } from './welcome.ts';

/**
 * Takes the place of `logoGreens` in the call to `ruvena` for "ru/inverted-logo-header", so that
 * the same logo art can stand on a coloured ground. Only the letters turn white here; leaf and dot
 * keep colours of their own. The keys are what the logo function receives, so renaming one means
 * changing the logo code too.
 */
const white = { letters: '#fff', leaf: '#ABE063', dot: '#FFC609' };
/**
 * A one-hue palette, used only for "common/client-ruvix-blue". That entry calls the same function
 * at the same width of 120 as "common/client-ruvix", so the two pictures differ in nothing but
 * these colours. Leaf and dot share one value on purpose of the palette, as the three keys are
 * still needed: changing just one of them would bring in a third colour.
 */
const blue = { letters: '#0078A9', leaf: '#00ACD7', dot: '#00ACD7' };

/** Every packaged picture: its file in src/theme/images/, the drawing, and the width in points it stays sharp at. */
export const pictures: Record<string, [Drawing, number]> = {
  'common/logo-horizontal': [ruvena(logoGreens), 160],
  'common/logo-title': [centred(ruvix(logoGreens), 190, 30), 190],
  'common/ic-zov': [badge(), 96],
  'common/client-ruvix': [clienteRuvix(logoGreens), 120],
  'common/client-ruvix-blue': [clienteRuvix(blue), 120],
  'common/ru-logo-adega-vertical': [adega(logoGreens), 120],
  'common/ru-logo-qr-code': [qrCodeSign(), 64],
  'common/ru-store': [ruvena(logoGreens), 120],
  'common/ke-store': [kelmar(logoReds), 120],
  'common/saludra-store': [saludra(), 120],
  'common/farmavia-store': [farmavia(), 120],
  'common/casalto-store': [casalto(), 200],
  'common/orby-logo': [orby(), 100],
  'common/background-navigation-footer': [footerBackground(), 768],
  'common/line-indicator': [lineIndicator(), 48],
  'common/adega-order-finish': [orderFinish(adegaColors, wines), 150],
  'common/star': [stars.star, 32],
  'common/star-disabled': [stars.disabled, 32],
  'common/star-checked': [stars.checked, 32],
  'common/star-checked-filled': [stars.checkedFilled, 32],
  'common/tree': [tree(), 72],
  'common/eco-bag': [ecoBag(), 72],
  'common/eco-lightbulb': [lightbulb(), 32],
  'ru/inverted-logo-header': [ruvena(white), 160],
  'ru/logo-login': [ruvix(logoGreens), 180],
  'ru/load-failed': [loadFailed(colors.ru), 240],
  'ru/order-finish': [orderFinish(colors.ru), 150],
  'ru/order-canceled': [orderCanceled(colors.ru), 240],
  'ru/qr-code-failed': [qrCodeFailed(colors.ru), 240],
  'ru/offers-banner': [offersBanner(colors.ru), 358],
  'ru/app-under-maintenance': [maintenance(colors.ru), 104],
  // A phone's map draws a marker in its own size and takes the file that names its density; browsers take the other.
  'ru/marker@3x': [marker('ru', colors.ru), 40],
  'ru/marker': [marker('ru', colors.ru), 44],
  'ru/white-marker': [whiteMarker('ru'), 32],
  'ru/zoom-gesture': [zoomGesture(colors.ru), 40],
  'ru/welcome': [welcome(colors.ru), 340],
  'ru/password-recovery': [recovery(colors.ru), 260],
  'ru/identification': [identification(colors.ru), 340],
  'ru/scheduled-purchase': [scheduledPurchase(colors.ru), 400],
  'ru/truck': [truck(colors.ru), 91],
  'ru/localization': [localization(colors.ru), 135],
  'ru/hourglass': [hourglass(colors.ru), 135],
  'ru/active-clock': [activeClock(colors.ru), 135],
  'ru/check': [check(colors.ru), 135],
  'ru/rate': [rate(colors.ru), 135],
  'ru/qr-code': [qrCode(colors.ru), 280],
  'ru/qrcode-finish': [qrCodeFinish(colors.ru), 170],
  'ru/shop': [shop(colors.ru), 326],
  'ke/programme-logo': [clubeKelmar(logoReds), 160],
  'ke/load-failed': [loadFailed(colors.ke), 240],
  'ke/order-finish': [orderFinish(colors.ke), 150],
  'ke/order-canceled': [orderCanceled(colors.ke), 240],
  'ke/qr-code-failed': [qrCodeFailed(colors.ke), 240],
  'ke/offers-banner': [offersBanner(colors.ke), 358],
  'ke/app-under-maintenance': [maintenance(colors.ke), 104],
  'ke/marker@3x': [marker('ke', colors.ke), 40],
  'ke/marker': [marker('ke', colors.ke), 44],
  'ke/white-marker': [whiteMarker('ke'), 32],
  'ke/zoom-gesture': [zoomGesture(colors.ke), 40],
  'ke/welcome': [welcome(colors.ke), 340],
  'ke/password-recovery': [recovery(colors.ke), 260],
  'ke/identification': [identification(colors.ke), 340],
  'ke/scheduled-purchase': [scheduledPurchase(colors.ke), 400],
  'ke/truck': [truck(colors.ke), 91],
  'ke/localization': [localization(colors.ke), 135],
  'ke/hourglass': [hourglass(colors.ke), 135],
  'ke/active-clock': [activeClock(colors.ke), 135],
  'ke/check': [check(colors.ke), 135],
  'ke/rate': [rate(colors.ke), 135],
  'ke/qr-code': [qrCode(colors.ke), 280],
  'ke/qrcode-finish': [qrCodeFinish(colors.ke), 170],
  'ke/shop': [shop(colors.ke), 326],
};
