/*
 * Describes the fields that belong to each analytics event, so that the compiler can check calls
 * of `AnalyticsService.dispatchEvent`. `EventData` maps an event's name to its fields, `DataOf`
 * looks a name up there, and `DispatchOptions` uses the result to decide whether `data` may be
 * left out. The smaller interfaces hold groups of fields that several events share. `EventData`
 * has to stay an interface, since features add to it by declaration merging, which a type alias
 * doesn't allow. Nothing here exists at run time, so values from outside aren't checked.
 */
import type { AnalyticsFirebaseCartProducts } from '@/core/models/AnalyticsProducts';

/**
 * Both forms occur, and 7 === '7' is false, so convert two ids to one type before comparing them.
 */
type Id = string | number;

/** Product fields that analytics uses. Lists, cart and orders each provide some of them. */
export interface TrackedProduct {
  /**
   * Fields here may be absent, undefined or null, because the sources differ. Code that reads one
   * needs a fallback for each of these cases.
   */
  readonly id?: Id | null | undefined;
  readonly sku?: Id | null | undefined;
  readonly name?: string | null | undefined;
  readonly description?: string | null | undefined;
  readonly quantity?: number | null | undefined;
  readonly sellPrice?: number | null | undefined;
  readonly priceFrom?: number | null | undefined;
  readonly totalPrice?: number | null | undefined;
  readonly totalPricePromotion?: number | null | undefined;
  readonly unitPrice?: number | null | undefined;
  readonly unitPricePromotion?: number | null | undefined;
  readonly discountType?: string | null | undefined;
  readonly productPromotion?: { readonly unitPrice?: number | null } | null | undefined;
  /**
   * May be empty, and an entry may have no name, so reading the first name needs optional chaining
   * twice.
   */
  readonly shelfList?: readonly { readonly name?: string }[] | null | undefined;
  /**
   * Has no fixed form here and must be converted where an event wants a number: `product_detail`,
   * for example, accepts 0 or 1 and refuses a boolean.
   */
  readonly stock?: unknown;
  readonly validOnStore?: boolean | null | undefined;
  readonly sellType?: string | null | undefined;
  readonly sellerId?: Id | null | undefined;
  readonly isSponsored?: boolean | null | undefined;
  readonly sponsoredTag?: string | null | undefined;
  readonly urlDetails?: string | null | undefined;
}

/**
 * An entry of the route history. `params` may be left out: the history then holds an empty object,
 * or keeps the content it already has if the same screen is reported again.
 */
export interface RouteRecord {
  readonly name: string;
  readonly params?: object | undefined;
}

/** Delivery option with the back-end's name of its type and the store that serves it. */
export interface ShippingOption {
  readonly name: string;
  /** Only for pick-up. */
  readonly type?: string;
  readonly storeId?: Id | null;
}

/**
 * The key is required although its value may be undefined. A caller can thus say that the origin
 * is unknown, but can't forget the field unnoticed.
 */
interface OfOrigin {
  readonly app_origin: string | undefined;
}

interface Interaction {
  readonly category: string;
  readonly label: string;
  readonly action: string;
}

/**
 * `dispatchEvent` normally sends a screen view in a microtask, when the navigation state contains
 * the screen. With `shouldUpdateRouteManually` it sends at once and takes the route from the data.
 */
export interface ScreenView {
  readonly screenName: string;
  readonly previousScreenName?: string;
  readonly sections?: readonly string[];
  /** For screens that change their content without navigating. `currentRoute` then names the new content. */
  readonly shouldUpdateRouteManually?: boolean;
  /**
   * The type doesn't demand it together with the flag. If it is missing then, `track` leaves the
   * route history as it was and doesn't ask the navigation.
   */
  readonly currentRoute?: RouteRecord;
  /**
   * Lets a screen add its own fields. The price is that a misspelled optional field, such as
   * `sectons`, compiles as well.
   */
  readonly [field: string]: unknown;
}

interface SummaryOfProduct extends OfOrigin {
  readonly PLU: Id | null | undefined;
  /**
   * The literal type refuses other currencies, so an amount in another one can't be labelled by
   * accident.
   */
  readonly currency: 'BRL';
  readonly item_name: string | null | undefined;
  readonly item_id: Id | null | undefined;
  readonly item_category: string;
  readonly value: number | null | undefined;
}

/**
 * The compiler can't tell cents from reais, since both are numbers: a price of 24.90 has to be
 * passed as 2490.
 */
interface SponsoredProduct {
  readonly displayedStock: 0 | 1;
  readonly offerId: Id | null | undefined;
  readonly productId: Id | null | undefined;
  /** Price in cents. */
  readonly productPrice: number;
  readonly sw?: string | null | undefined;
}

interface SponsoredPage extends OfOrigin {
  readonly products: readonly SponsoredProduct[];
  readonly r: number;
  readonly pn: number;
  readonly fl: readonly { readonly n: unknown; readonly v: unknown }[];
  readonly isCurrent: boolean | undefined;
}

/**
 * Unlike in `TrackedProduct`, quantity and price can't be null here. Code that builds this from a
 * tracked product must settle on a number first.
 */
export interface PurchasedProduct {
  readonly PLU: Id | null | undefined;
  readonly item_id: Id | null | undefined;
  readonly item_name: string | null | undefined;
  readonly quantity: number;
  readonly price: number;
  readonly currency: 'BRL';
}

interface CartProducts extends OfOrigin {
  /**
   * A list of lists, whereas `open_cart_screen` has a flat list under the same name. The two
   * aren't interchangeable.
   */
  readonly lista_produtos: readonly (readonly AnalyticsFirebaseCartProducts[])[];
}

interface Discount extends OfOrigin {
  readonly id_desconto: string;
  /** Fields named after a category: "descricao_md_…" and "ativacao_md_…". */
  readonly [field: string]: unknown;
}

/**
 * Shared by the steps of a social login, failed or not. A step without an error must still pass
 * `error_message: undefined`.
 */
interface SocialLogin extends OfOrigin {
  readonly social_provider: string;
  readonly error_message: string | undefined;
}

interface ProductName {
  readonly product_name: string;
}
interface PrizeName extends OfOrigin {
  readonly nome_premio: string;
}
interface MissionName {
  readonly missionName: string;
  readonly brand: string;
}
/**
 * For events without fields. An empty object satisfies it, so
 * `dispatchEvent('register_new_address')` compiles without options.
 */
type Nothing = Readonly<Record<never, never>>;

/**
 * Events of the app with their fields. Features add their own events: `declare module '@/analytics/EventData' {
 * interface EventData { shared_offer: { offerId: string } } }`
 */
export interface EventData {
  open_screen: ScreenView;
  interaction: Interaction;

  /**
   * Takes the product as it is, while `remove_from_cart` wants a flat summary with the number in
   * `PLU_Qtd`.
   */
  add_to_cart: {
    readonly product: TrackedProduct;
    readonly quantity: number;
    readonly appOrigin: string | undefined;
    /** The cart line before the change; undefined for a new product. */
    readonly isProductOnCart?: unknown;
    readonly route?: string | undefined;
    readonly search?: { readonly lastSearchTerm?: string; readonly currentPage?: number } | undefined;
    readonly isCart?: boolean | undefined;
  };
  add_to_cart_search_suggestion_carousel: SummaryOfProduct & {
    readonly quantity: number;
    readonly sponsoredTag?: string | null | undefined;
    readonly stock?: number | undefined;
    readonly isProductOnCart?: unknown;
    readonly route?: string | undefined;
    readonly urlDetails?: string | null | undefined;
    readonly search?: unknown;
  };
  product_search_carousel_scroll: { readonly appOrigin: string | undefined };
  add_to_cart_error: SummaryOfProduct & { readonly quantity: number; readonly error: unknown };
  remove_from_cart: SummaryOfProduct & { readonly PLU_Qtd: number };
  search: {
    readonly searchTerm: string;
    readonly productsCount: Id | undefined;
    readonly products: readonly TrackedProduct[] | undefined;
  };
  click_product_list_filter: { readonly nome_botao: string };
  select_product_list_filter: {
    readonly nome_botao: string;
    readonly valor_filtro: unknown;
    readonly appOrigin: string | undefined;
  };
  product_detail: OfOrigin & {
    readonly produto_PLU: Id | null | undefined;
    readonly item_id: Id | null | undefined;
    readonly produto_ValorUnitario: number | null | undefined;
    readonly produto_fabricante: unknown;
    readonly produto_nome: string | undefined;
    readonly produto_id: Id | null | undefined;
    readonly sponsoredTag: string | null | undefined;
    readonly urlDetails: string | null | undefined;
    readonly stock: 0 | 1;
  };
  /**
   * The page number is text here, so a numeric one needs `String()`. The other key must stay in
   * quotes because of its ampersands.
   */
  products_pagination: OfOrigin & { readonly '&&products': string; readonly numero_pagina: string };
  sponsored_search: SponsoredPage & { readonly q: string };
  list_product: SponsoredPage & { readonly category: string | undefined };

  open_cart_screen: {
    readonly checkout_01: unknown;
    readonly lista_produtos: readonly AnalyticsFirebaseCartProducts[];
    readonly app_origin: string | undefined;
    readonly [field: string]: unknown;
  };
  close_cart_screen: CartProducts;
  open_cart_hour_date_screen: CartProducts & { readonly checkout_02: 1 };
  open_pay_screen: OfOrigin & { readonly checkout_03: 1 };
  pay_form_press: OfOrigin & { readonly forma_pagamento: string };
  open_form_card_screen: OfOrigin & { readonly checkout_04: 1 };
  open_summary_order_screen: OfOrigin & { readonly checkout_05: 1 };
  /**
   * The number 1, while `ecommerce_purchase` declares a field of the same name as the text '1'.
   * Copying the value from one to the other doesn't compile.
   */
  press_finish_buy: OfOrigin & { readonly checkout_06: 1 };
  order_success: OfOrigin & { readonly pedido_id: Id };
  rebuy: { readonly products: readonly TrackedProduct[] };

  begin_checkout: { readonly products: readonly object[]; readonly app_origin?: string };
  ecommerce_purchase: OfOrigin & {
    readonly ecommerceBundle: readonly PurchasedProduct[];
    /**
     * Stays in the event even if it looks like a CPF; the test of personal data relies on that.
     */
    readonly transaction_id: string;
    readonly value: number;
    readonly currency: 'BRL';
    readonly periodo_entrega: string;
    readonly pedido_hora_entrega: string;
    readonly pedido_valor_bruto: number | undefined;
    readonly pedido_valor_frete: number | undefined;
    readonly checkout_06: '1';
    readonly purchase: '1';
    readonly pedido_hora_compra: string;
    readonly basketGroupBaseId: Id | undefined;
    /**
     * Accepts further fields, so a typo in an extra one goes unnoticed. The fields named above are
     * still required and checked.
     */
    readonly [field: string]: unknown;
  };

  shippingSelect: { readonly selectedOption: ShippingOption; readonly availableOptions: readonly ShippingOption[] };
  shippingImpression: { readonly availableOptions: readonly ShippingOption[] };
  register_new_address: Nothing;

  click_compre_md: Discount;
  click_active_md: Discount & { readonly productName: string };
  click_active_all_promotions: Nothing;
  click_active_md_categoria: { readonly categoryName: string; readonly categoryId: Id };

  /** For AppsFlyer only. */
  af_opened_from_push_notification: Nothing;

  banner_click: OfOrigin & { readonly nome_banner: string; readonly banner_type: string | null };
  banner_impression: { readonly banners: unknown; readonly isFidelity: boolean | undefined };

  /**
   * Each field is optional, so this event may be sent without data. The two spellings `userId` and
   * `userID` are separate fields.
   */
  login: {
    readonly loginMethod?: string | undefined;
    readonly userId?: Id | undefined;
    readonly userID?: Id | undefined;
    readonly pageName?: string | undefined;
    readonly customerId?: Id | undefined;
  };
  register: { readonly userId: Id | undefined; readonly routeName: string };
  click_login_social: SocialLogin;
  login_social_error: SocialLogin;
  login_social_complete: SocialLogin;
  social_account_connected: SocialLogin;
  social_account_connect_error: SocialLogin;
  social_register_start: SocialLogin;
  social_register_complete: SocialLogin;

  Notificacoes: OfOrigin;
  Banner_MeusPremios_VerZure: OfOrigin;
  Banner_MeusPremios: OfOrigin;
  Banner_MeuDesconto_VerZure: OfOrigin;
  Botao_MeuDesconto_AtiveSeusDesc: OfOrigin;
  Banner_MeuDesconto_Produto: OfOrigin & ProductName;
  Botao_ConvideEGanhe: OfOrigin;
  Banner_AdManager: OfOrigin;

  menu_header_click: OfOrigin & { readonly item: string };
  menu_click: OfOrigin & { readonly item: string };
  menu_footer_click: OfOrigin & { readonly item: string };
  footer_tab_click: OfOrigin & { readonly item: string };
  faq_click: OfOrigin;
  click_not_inapp_review: OfOrigin;

  copy_invitedcode: OfOrigin & { readonly nome_tela: string };
  shared_invitedcode: OfOrigin & { readonly nome_tela: string };
  /**
   * Spelled without the tilde: 'não' doesn't compile.
   */
  signup_conclusion_invitedcode: OfOrigin & { readonly condigo_inserido: 'sim' | 'nao' };

  open_mission_details: MissionName;
  click_active_ms: MissionName & { readonly orbyMissionQuantity: string };
  /**
   * Differs from `banner_click` in its first letter alone, yet has other fields: this one needs
   * `brand`, that one the banner's name, its type and the origin.
   */
  Banner_click: { readonly brand: string };

  click: OfOrigin & { readonly nome_oferta_md_carrossel: string };
  click_prize_retrive: OfOrigin & {
    readonly premio_pesgatado: 'SUCCEED' | 'REJECTED';
    readonly nome_premio_resgatado: string;
    readonly quantidade: number;
  };
  click_cancel_prize_retrieve: { readonly prize: string; readonly cancelationReason: string };
  prize_detail_click: OfOrigin & ProductName;
  open_prize_redeem_quantity_selector: PrizeName;
  open_cancelation_reason_selector: PrizeName;
}

/**
 * Includes the events that features add by merging. A name outside this union is no error: a
 * misspelled `add_to_crat` compiles, and its data goes unchecked.
 */
export type EventName = keyof EventData;

/** Fields of an event. Events that aren't listed accept any. */
export type DataOf<N extends string> = N extends EventName ? EventData[N] : Readonly<Record<string, unknown>>;
