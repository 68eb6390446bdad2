import type { Art } from '../../src/platform/vector/drawing.tsx';
import { adegaColors, colors } from '../pictures/colors.ts';
import { familyIcon } from './family.ts';
import * as goods from './goods.ts';
import * as marks from './marks.ts';
import * as scenes from './scenes.ts';
import { blue, emptyCart, emptySearch, failure, green, loading, purple, refused, success, warning } from './states.ts';

/** Icons that need more than lines of one colour. */
export const art: Record<string, Record<string, Art>> = {
  common: {
    cart3: emptyCart(green, 0.5),
    error: failure,
    formErrorNur: refused,
    'google-colorful-logo': marks.colourfulG,
    'holder-cart-adega': emptyCart(purple),
    'holder-search-adega': emptySearch({ ...purple, middle: '#503C9A' }, '#CAC1EA'),
    'identity-back': scenes.documentBack,
    'identity-photo': scenes.documentFront,
    'identity-user': scenes.documentSelfie,
    lumbra: goods.lumbra,
    orby: marks.orby,
    'orby-disabled': marks.orbyDisabled,
    'orby-simplified': marks.orbySimplified,
    'orby-with-color': marks.orbyWithColor,
    'orby-with-text': marks.orbyWithText,
    pix: marks.pix,
    'pix-mini': marks.pixMini,
    'red-heart': marks.redHeart,
    rotisserie: marks.rotisserie,
    ruvena_simplifica: marks.ruvenaSimplifica,
    ruvix: marks.ruvix,
    'scan-product': scenes.scanProduct,
    selvo: goods.selvo,
    'telvo-delivery-menu': marks.telvo,
    'toque-blanche': { grid: [24, 24], fill: 'none', markup: `<path d="${familyIcon('chef-hat-filled').d}"/>` },
    vinorra: marks.vinorra,
    vornel: goods.vornel,
  },
  ru: {
    beerRu: goods.beer,
    'empty-ecom-warning': scenes.emptyBag,
    emptyEcomCart: scenes.bagInCart(colors.ru),
    emptyEcomCartAdega: scenes.bagInCart(adegaColors),
    'holder-search': emptySearch(green),
    loading: loading(green),
    nurVoucher: marks.greenCard,
    'plastic-bag': scenes.carrierBag,
    'prohibited-to-minors': marks.minorsRound,
    success: success(green),
    voucher: marks.greenVoucher,
    warning: warning(green),
    wineAndCheeseRu: goods.wineAndCheese,
  },
  ke: {
    emptyEcomCart: scenes.bagInCart(colors.ke),
    'holder-cart': emptyCart(blue),
    'holder-search': emptySearch(blue),
    loading: loading(blue),
    nurVoucher: marks.redCard,
    'prohibited-to-minors': marks.minorsSquare,
    success: success(blue),
    voucher: marks.yellowVoucher,
    warning: warning(blue),
  },
};
