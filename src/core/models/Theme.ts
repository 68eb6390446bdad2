import { BaseModel, type Mapper } from './BaseModel';

class FooterStyle extends BaseModel {
  backgroundColor = '';
  defaultIconsColor = '';
  selectedIconColor = '';
  storeButtonColor = '';
}

class HomeStyle extends BaseModel {
  negativeLogo = false;
  headerBackgroundColor = '';
  bodyImage = '';
  bodyBackgroundColor = '';
  cardsHeaderColor = '';
  ribbonColor = '';
  ribbonText = '';
  expressCashierDisabled = false;
  expressCashierDisabledMessage = '';
  footer = new FooterStyle();
}

class MyDiscountStyle extends BaseModel {
  headerBackgroundColor = '';
  tabsBackgroundColor = '';
  tabsActiveColor = '';
  tabsInactiveColor = '';
  bodyImage = '';
  bodyBackgroundColor = '';
  offerButtonBackgroundColor = '';
  offerButtonLabelColor = '';
}

class PrizeStyle extends BaseModel {
  warningMessage = '';
  warningBackgroundColor = '';
}

class ThemeStyle extends BaseModel {
  home = new HomeStyle();
  myDiscount = new MyDiscountStyle();
  myPrizes = new PrizeStyle();
  wallet = new PrizeStyle();
}

/** Seasonal theme of the loyalty area. */
export class Theme extends BaseModel {
  start_date = '';
  end_date = '';
  event = '';
  /** The theme file may contain only some of the styles. */
  style: Partial<ThemeStyle> = new ThemeStyle();

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
