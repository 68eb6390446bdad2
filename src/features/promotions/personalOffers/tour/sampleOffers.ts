/*
 * Supplies the made-up offers, category and totals that the tour displays, so that it needs no
 * request and looks the same in every store. The offers are real `Offer` objects, because the tour
 * renders them with the ordinary cards.
 */
import settings from '#settings';
import { ZOVMyDiscountCategoriesEnum } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import { ZOVOfferTypeEnum } from '@/core/enums/ZOVOfferTypeEnum';
import { ZOVPromotionValuesTypeEnum } from '@/core/enums/ZOVPromotionValuesTypeEnum';
import { DiscountCategory } from '@/core/models/DiscountCategory';
import { Offer } from '@/core/models/Offer';

/**
 * The samples differ only in these arguments; without `activatedDate` the offer isn't activated
 * yet.
 */
const sample = (id: string, plu: string, description: string, picture: string, activatedDate?: string) =>
  new Offer({
    id,
    // Determines the ribbon, which the tour explains.
    kind: ZOVMyDiscountCategoriesEnum.PRODUCT_YOU_BUY,
    origin: ZOVOfferTypeEnum.MD,
    endDateDays: 365,
    endDate: '2023-01-31',
    image: `${settings.URL_IMAGE}/produtos/${picture}.svg`,
    description,
    buyLimit: 2,
    buyLimitUsed: 0,
    isMultiplePlu: false,
    isNur: false,
    dynamicType: { code: ZOVPromotionValuesTypeEnum.PERCENT },
    price: { initialValue: 0, value: 0, discount: 15 },
    mainProduct: { plu, unit: 'unidade' },
    activatedDate,
  });

/** Fixed examples, independent of the available products. */
export const getSampleOffers = (isOneActivated: boolean) => [
  sample('962790', '1093940', 'Uva Summer Royal LUMBRA Bandeja 500g', 'uva-roxa'),
  sample('968095', '1137873', 'Maçã Nacional LUMBRA Pacote 1kg', 'maca', isOneActivated ? '2022-01-31' : undefined),
];

export const FRUIT_NAME = 'Frutas';
/**
 * The id is assigned after construction, on the instance itself.
 */
export const SAMPLE_CATEGORY = Object.assign(new DiscountCategory({ name: 'Padaria e confeitaria', isOpen: true }), {
  id: 5,
});

/**
 * The numbers have to add up: 10 activated and 50 not activated make 60, and with 40 of the store
 * 100.
 */
export const SAMPLE_SUMMARY = {
  totalCount: 100,
  mdCount: 60,
  mdActivatedCount: 10,
  mdNotActivatedCount: 50,
  storeCount: 40,
};
