// Each map lists the target's fields with the source fields that fill them. Other source fields are ignored.

export const AppsflyerCartProductsMap = {
  PLU: 'PLU',
  acessibilidade_voz: 'acessibilidade_voz',
  app_origin: 'app_origin',
  bpartner: 'bpartner',
  cliente_id: 'cliente_id',
  af_currency: 'currency',
  item_category: 'item_category',
  af_content_id: 'item_id',
  item_name: 'item_name',
  af_quantity: 'quantity',
  af_price: 'value',
} as const;

export const AppsflyerPurchaseMap = {
  af_currency: 'currency',
  af_order_id: 'basketGroupBaseId',
  af_receipt_id: 'basketGroupBaseId',
} as const;

export const FirebaseCartProductsMap = {
  nome: 'name',
  plu: 'sku',
  preco_unit: 'unitPrice',
  qtd: 'quantity',
  preco_total: 'totalPrice',
  item_id: 'id',
} as const;

export const FirebaseToAdobeProductsMap = {
  item_id: 'item_id',
  price: 'preco_unit',
  quantity: 'qtd',
  value: 'value',
  PLU_Qtd: 'PLU_Qtd',
} as const;

export const DiscountCategoryMapIn = {
  id: 'categoryId',
  name: 'name',
  isOpen: 'purchased',
  isOnlineSellingAllowed: 'onlineSellingAllowed',
} as const;

export const HomeButtonEventMapIn = {
  name: 'name',
  type: 'type',
  imageModal: 'image_modal',
  imageButton: 'image_button',
  landingPageUrl: 'landing_page_url',
  eventCode: 'event_code',
} as const;

export const OfferMapIn = {
  id: 'id',
  categoryId: 'categoryId',
  origin: 'origin',
  kind: 'kind',
  clientType: 'clientType',
  description: 'description',
  image: 'image',
  endDate: 'endDate',
  endDateDays: 'endDateDays',
  buyLimit: 'buyLimit',
  buyLimitUsed: 'buyLimitUsed',
  activatedDate: 'activatedAt',
  isNur: 'nur',
  isMultiplePlu: 'multipleProducts',
  mainProduct: 'mainProduct',
  dynamicType: 'dynamicType',
  price: 'price',
  products: 'products',
  currentPage: 'currentPage',
  ecom: 'ecom',
  externalId: 'externalId',
  prohibitedToMinors: 'prohibitedToMinors',
  isOnlineSellingAllowed: 'onlineSellingAllowed',
  tags: 'tags',
  isRegularProduct: 'isRegularProduct',
} as const;

export const PromotionMapIn = {
  offerCode: 'offer_code',
  productName: 'product_name',
  productUnit: 'product_unit',
  imageUrl: 'image_url',
  validity: 'validity',
  itemLimit: 'item_limit',
  itemInitialLimit: 'item_initial_limit',
  itemUsedLimit: 'item_used_limit',
  isActivated: 'is_activated',
  promoPercent: 'promo_percent',
  promoPack: 'promo_pack',
  promoUnitPercent: 'promo_unit_percent',
  promoAbsolute: 'promo_absolute',
  type: 'type',
  promoValue1: 'promo_value1',
  promoValue2: 'promo_value2',
  endDateFormatted: 'end_date_formatted',
  endDateDays: 'end_date_days',
  productCode: 'product_code',
  productTags: 'product_tags',
  hasFamily: 'has_family',
  price: 'price',
  isNur: 'is_nur',
  isRegional: 'is_regional',
  dynamicLink: 'dynamic_link',
  activatedAt: 'activated_at',
  activatedDateFormatted: 'activated_date_formatted',
  activatedTimeFormatted: 'activated_time_formatted',
  isMultiplePlu: 'is_multiple_plu',
  category: 'category',
} as const;

export const ProductFilterMapIn = {
  id: 'id',
  name: 'name',
  totalCount: 'total_count',
  type: 'type',
  values: 'values',
} as const;

export const StoreMapIn = {
  id: 'id',
  number: 'number',
  name: 'name',
  type: 'type',
  address: 'address',
  city: 'city',
  latitude: 'latitude',
  longitude: 'longitude',
  distance: 'distance',
  ticketsAvailable: 'tickets_available',
  mobilePayment: 'mobile_payment',
  expressCashier: 'caixa_express',
} as const;

export const ScanAndGoStoreMapIn = {
  name: 'store_name',
  addressNumber: 'address_number',
  street: 'street',
  city: 'city',
  state: 'state_description',
  extensionId: 'extensionId',
  storeId: 'storeId',
  barrelRegionId: 'barrelRegion',
  addressId: 'addressId',
  day: 'barrelDay',
  freightId: 'barrelFreightValueId',
} as const;

export const ScheduleMapIn = {
  scheduleId: 'schedule_id',
  storeNum: 'store_num',
  dtSchedule: 'dt_schedule',
  clientId: 'client_id',
  clientName: 'client_name',
  numAttendanceCashier: 'num_attendance_cashier',
  status: 'status',
  ticket: 'ticket',
} as const;

export const ScheduleMapOut = {
  schedule_id: 'scheduleId',
  store_num: 'storeNum',
  dt_schedule: 'dtSchedule',
} as const;

export const RateMapOut = {
  schedule_id: 'scheduleId',
  evaluate: 'evaluate',
} as const;

export const RateMapIn = {
  scheduleId: 'schedule_id',
  evaluate: 'evaluate',
} as const;

export const UserLoginMapOut = {
  username: 'cpf',
  password: 'password',
} as const;

/** Sends the e-mail as its own confirmation. */
export const SignUpUserMapOut = {
  fullRegister: 'fullRegister',
  cpfcnpj: 'cpfcnpj',
  firstName: 'firstName',
  lastName: 'lastName',
  email: 'email',
  confirmationEmail: 'email',
  password: 'password',
  confirmationPassword: 'confirmationPassword',
  acceptPrivacyPolicy: 'acceptPrivacyPolicy',
  birthDate: 'birthDate',
  gender: 'gender',
  wantToBeFidelity: 'wantToBeFidelity',
  phoneList: 'phoneList',
  fidelityNewsLetter: 'fidelityNewsLetter',
  fidelityCorporativo: 'fidelityCorporativo',
  fidelityDirectMail: 'fidelityDirectMail',
  fidelityNewsLetterSMS: 'fidelityNewsLetterSMS',
  fidelityReceivePhoneContact: 'fidelityReceivePhoneContact',
  indPush: 'indPush',
  smsInfo: 'smsInfo',
  newsLetter: 'newsLetter',
  promotionActivation2011: 'promotionActivation2011',
  fidelityResidentsNumber: 'fidelityResidentsNumber',
  fidelityNick: 'fidelityNick',
  fidelityMaritalStatus: 'fidelityMaritalStatus',
  address: 'address',
  incomplete: 'incomplete',
  nick: 'nick',
  invitedCode: 'mgmCode',
  firebaseToken: 'firebaseToken',
} as const;

/** The credit bureau's form has a separate confirmation of the e-mail. */
export const SerasaUserMapOut = { ...SignUpUserMapOut, confirmationEmail: 'confirmationEmail' } as const;

export const SignUpAddressMapOut = {
  cep: 'cep',
  street: 'street',
  name: 'name',
  addressee: 'addressee',
  number: 'locationNumber',
  neighborhood: 'district',
  city: 'city',
  state: 'state',
  complement: 'complement',
  type: 'type',
} as const;
