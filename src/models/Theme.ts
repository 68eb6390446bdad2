/*
 * Describes a seasonal look as a tree of style records: `Theme` holds a `ThemeStyle`, which holds
 * a record per area, and the home record nests one more for its footer. Each leaf starts as an
 * empty string or `false`, so a default theme can be read down to any colour without null checks.
 */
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

/**
 * `myPrizes` and `wallet` have the same shape but get separate instances, so a change to one
 * leaves the other alone.
 */
class ThemeStyle extends BaseModel {
  home = new HomeStyle();
  myDiscount = new MyDiscountStyle();
  myPrizes = new PrizeStyle();
  wallet = new PrizeStyle();
}

/** A seasonal theme of the loyalty area, as the theme file gives it. */
export class Theme extends BaseModel {
  start_date = '';
  end_date = '';
  event = '';
  /** A theme of the file may hold only some of the styles. */
  style: Partial<ThemeStyle> = new ThemeStyle();

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
