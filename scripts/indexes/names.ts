/*
 * Decides which names each index re-exports. The generator in scripts/indexes.ts walks this table,
 * resolves the names through the look-ups of exports.ts and writes the file at each key; the long
 * list of screens comes from a module of its own. The keys do a second job: findExports skips
 * these paths, so an index is not mistaken for the place where a name is declared. The folder in a
 * key matters as well, since names are sought only in the index's own layer and the layers below
 * it, and an index under src/partner-sdk/ sees only partner files.
 */
import { screenNames } from './screenNames.ts';

/**
 * Entries are split at white space, so line breaks in names mean nothing. For
 * ZOVCollapsible=ZOVAccordionItemBody the right side is looked up and exported as the left. The
 * prefix in payment/ZOVOrderSummary keeps files with payment as a folder or file name in their
 * path; without a prefix, two equally ranked matches stop the run with an error. With hasFolder,
 * values but no types are added, and subfolders are not searched; duplicates are not removed, so
 * names should list only what lies elsewhere. firstFrom is compared with the whole file name,
 * extension included, and an entry not found there is sought again without it.
 */
export interface Index {
  /** First line of the index. */
  readonly about: string;
  /**
   * Names in any order, also future ones: a name that no file exports yet is left out. `A=B` exports B as A; `folder/A`
   * or `file/A` selects one of two files that export an A.
   */
  readonly names: string;
  /** Whether the index also exports everything from the files beside it. */
  readonly hasFolder?: boolean;
  /** Prefers exports of files with this name. */
  readonly firstFrom?: string;
  /** A module that the index imports for its side effect. */
  readonly loads?: string;
}

/** The indexes by their path. */
export const indexes: Readonly<Record<string, Index>> = {
  'src/core/enums/index.ts': {
    about: 'Every shared enum.',
    hasFolder: true,
    names: 'ZOVBrandEnum ZOVRemoteConfigKeysEnum',
  },
  'src/app/utils.ts': {
    about: 'The shared functions.',
    loads: '@/utils/listExtensions',
    names: `
      addThousandSeparator addTo analyticsParameter anayliticsParameterMapper attributeValue brandSelect
      callOnce checkIsDepartment checkUpdateNecessity colorStringToRGBStyle compose containsIgnoreCase
      copyToClipboard CozivoOrdersUrlHelper creditCardLastDigitsExtractorRegex dateIsToday dateIsTomorrow
      debounce decode DEFAULT_STORE_LOCATION delay EcomCartHelper EcomProductHelper encode
      filterConfigDataByDate findFirstDefaultDeliveryOption findProductInList formatCategories formatDateString
      formatDateWithComparative formatPdfUrl formatSlug formatSocialProviderName getAccessibleDate
      getAccessibleText getAccessibleWordsText getActiveScreenHeight getActiveScreenHeightV2 getCurrentMonth
      getCurrentTimeZoneDate getDiscountType getErpCode getLastCardNumbers getPhonePrefixAndNumber
      getPriceRegionCode getProductUnitTypeDescription getPromotionRibbonAccessibilityText
      getPromotionRibbonType getPromotionType getPromotionValuesAccessibilityText getStatusBarHeight
      getStoreColor getStoreTheme getText getValidObjectKey handleAsyncValidation hasAccents
      hasAtLeastEightCharactersRegex hasAtLeastOneSpecialCharacterRegex hasHTMLTagsRegex
      hasLettersAndNumbersRegex hasUppercaseAndLowercaseLettersRegex hideStatusBar IS_ANDROID IS_IOS IS_KE IS_RU
      isBigDevice isCurrentPeriod isObject isOrderDeliveryTypeDriveThru isSignInWithAppleEnabled isURL
      keyboardOffsetCalculator mergeObjects mergeObjectsByBrand Money months nameRegexWithAccents
      normalizeHtmlText normalizePhone normalizeScheduleOptions normalizeTextEmojis notNumericRegex objectEquals
      offerName onlyNumbersRegex parseQRCodeDataToObj pasteClipboard plurify promotionValues
      promotionValuesFromEcomProduct queryStringToJSON removeAccents removeEmojiFromText removeEmptyFields
      replaceDoubleSpacesForSingleSpace required selectFields sellerFilter setAdegaStatusBarStyle
      setBackgroundColor setDefaultStatusBarStyle setFidelityStatusBarStyle setInitialFocusAccessibility
      setStoreStatusBarStyle showStatusBar StampsHelper statesList stripTagFromTextRegex textCapitalize
      toKebabCase whichDelivery whichDiscount withEcom withTheme`,
  },
  'src/partner-sdk/names/designSystem.ts': {
    about: "The partner programme's design system.",
    names: `
      Accordion BottomMenu BrandCard BrandCategory Button Callout Checkbox Container Dialog EnumeratedCard FilterCard
      Header IconButton ImageCustom IncrementButton Link ListWithIcon Loading MessageBar ModalView MoreProductsCard
      PaginationItems ProductCard ProgressIndicator Radio SearchField Select SelectList Separator ServiceCard Slider
      StarRating Stepper StepsText OrbyMoneyStatus Swiper TabBar Tag Text TextField Toggle Tooltip
      AccordionProps BottomMenuProps ButtonProps CalloutProps CheckboxProps ContainerProps DialogProps FilterCardProps
      HeaderProps IBrandCard IBrandCategory IEnumeratedCard ITextProps IconButtonProps ImageCustomProps
      IncrementButtonProps LinkProps ListWithIconProps MessageProps ModalViewProps MoreProductsCardProps
      PaginationItemsProps ProductCardProps ProgressIndicatorProps RadioProps SearchFieldProps SelectListProps
      SelectProps SeparatorProps ServiceCardProps Status StepperProps StepsTextProps SwiperProps TabBarProps TagProps
      TextFieldProps ToggleProps TooltipProps`,
  },
  'src/partner-sdk/names/components.ts': {
    about: 'What the pages of the partner programme share.',
    names: `
      Avatar BrandCardCarousel BrandCategoryCarousel CatalogList CopyToast Coursel ErrorApi ErrorPrize HTML HeaderFilter
      ImageDescriptionFlex InfoAboutOrbyCardList InfoModal LoadingSticks OrderByModal PriceResume ProductItem Statusbar`,
  },
  'src/partner-sdk/names/utils.ts': {
    about: "The partner programme's functions.",
    names: `
      ValuePx formatToCPF formatToThousand getBaseURL getPaymentKeyPrivate getPaymentKeyPublic getProductDetailStatus
      getProductDetailStatusNotCart getSubscriptionKey getZovoZiveOcpApimSubscriptionKey isBetweenDates isValidCPF
      thisRouteExists useRNUxcam`,
  },
  'src/core/models/index.ts': {
    about: 'The data models.',
    names: `
      Address AnalyticsAdobeProducts AnalyticsAppsflyerCartProducts AnalyticsAppsflyerPurchase
      AnalyticsFirebaseCartProducts AuthorizationModel Banner Basket BasketGroup CartProduct
      CategorieFilterModal Category CategoryProduct CheckoutPreferences ClientCoupon Coupon CozivoOrdersCategory
      CreateUser CreateUserAddress DiscountCategory EditUser FavoriteStore Filter FinisherCoupon HomeButtonEvent
      HomeImageButtonModel MenuCoffeeProduct Message MGMVoucher Notification Offer OptionModel OrderModel
      PermissionResponse Phone ProductCoupon ProductFilter ProductFilterModal ProductSearch ProductSuggestion
      Promotion PromotionValuesModel QuestionModel RateCashier ScanAndGoProduct ScanAndGoStore
      ScanGoOrderDetailModel ScanGoOrderListModel Schedule ScheduleModel ScheduleRequest SelectItemModel Stamps
      Store StoreCoupon StoreDeliveryModel SubCategory Theme User UserLogin WalletPrizeList`,
  },
  'src/core/models/baseModels.ts': {
    about: 'What other models build on.',
    names: 'BaseModel BaseProductModel',
  },
  'src/analytics/index.ts': {
    about: 'The analytics service and its events.',
    names: `
      AnalyticsService BannerAnalytics BaseAnalytics CartAnalytics ChatbotAnalytics CheckoutAnalytics DeliveryAnalytics
      FaqAnalytics FooterTabAnalytics GuidedPurchaseAnalytics HomeAnalytics InappReviewAnalytics LoginAnalytics
      MemberGetMemberAnalytics MenuAnalytics MyPrizesAnalytics NavigationAnalytics NurOpenBankingAnalytics PrizeAnalytics
      ProductAnalytics SignupAnalytics SocialLoginAnalytics`,
  },
  'src/app/services.ts': {
    about: 'The services registry.',
    names: `
      AddressService AdverioTracking AnalyticsService ApiNotificationsService AppsFlyerService AuthService
      BestSellerService BetaFeaturesService CartService CashbackService CMSService CodePushService
      ConsumptionHabitService ConversationService CustomerInfoService DeepLinkService DeliveryService EBitService EventService
      FeatureToggleService FirebasePerformanceService FlagSecureService FloodlightService
      ForgotPasswordIdentificationReviewService ForgotPasswordService HomeModulesService ImageManagerService
      InappReviewService isMessageCenterAirshipActive LegacyMyCardsService LegacyPaymentService LinkingService
      LinxEventsService LoginLinksService MarketplaceCartService MarketplaceDeliveryService
      MarketplacePaymentService MarketplaceProductService MemberGetMemberService MenuCoffeeService
      MobilePaymentInformationService NALCartService NALMyCardsService NALPaymentService NALToggleService
      NotificationService NurOpenBankingService OldDepartmentCartService OMSToggleService
      PermissionResponseService PrizeToggleService ProductService RemoteConfigService ResearchService
      ScanGoCartService ScheduledPurchaseService=ScheduledPurchaseCustomerService SearchService SocialLoginService SponsoredProductsService
      StompService StoreExperienceService StoreService TicketService UrbanAirshipService WalletService
      ZOVUrbanAirship`,
  },
  'src/app/hooks.ts': {
    about: 'The shared hooks.',
    names: `
      useAccessibleReader useBannerImpression useBannerPress useCookiesForWebview useDebounce
      useDepartmentBannerPress useInterval useIsOlderDeviceVersion useLocalFeatureToggle useLocation
      usePreventNavigation usePrevious useResizeImageHeight useStorageInfoForWebview useTutorial
      useTypedSelector`,
  },
  'src/app/ecomHooks.ts': {
    about: 'Hooks of the stores.',
    names: `
      useBackToShopNavigation useBannerPressCMS useDeliveryCustomName useDeliveryEstimateTextProps
      useDepartamentBestSellerButton useDepartamentOfferButton useDepartmentOrderButton useDepartmentPalette
      useFilteredUnauthenticatedLinks useIsDriveThruDelivery useProductFunctions useProductQuantity
      useSellerInfo useSellInfoFilter useThrottlePlusMinusActions useVoucherInformation`,
  },
  'src/app/kit.ts': {
    about: 'Every component of the kit.',
    names: `
      Button DefaultButton PaginationLabels useAutocomplete VerticalDiscountCardContext
      ZOVAccessibleHeaderBackButton ZOVAccessibleHeaderTitle ZOVAccordion ZOVAccordionItem ZOVAccordionItemBody
      ZOVAccordionItemHeader ZOVAddressForm ZOVAlert ZOVAndroidSelect ZOVAnimatedAccordion ZOVAppLockedModal
      ZOVAutocomplete ZOVBackToTopList ZOVBarCodeReader ZOVBlockLoader ZOVButton ZOVButtonFooter ZOVBuyOnline
      ZOVCamera ZOVCameraModal ZOVCancellationStatus ZOVCancellationStatusInfo ZOVCard ZOVCarouselBanner
      ZOVCentralizedItemFlatList ZOVCheckBox ZOVCheckBoxRadioForm ZOVChip ZOVCollapsible=ZOVAccordionItemBody
      ZOVConfirmationCodeInput ZOVContainedInput ZOVContentLoader ZOVContextMenu ZOVCopyToClipboard
      ZOVCreditCard ZOVDetailOfferLabel ZOVDiscountCardFooter ZOVDiscountDetailModal ZOVDotsPagination
      ZOVDropdown ZOVErrorFeedback ZOVErrorStripe ZOVEventModal ZOVFab ZOVFavoriteStore ZOVFeatureTutorial
      ZOVFloatedFormInput ZOVFloatingModal ZOVFooter ZOVFooterButtonWithIcon ZOVFormInput ZOVFormStepsProgress
      ZOVGlobalAlert ZOVGoogleBanner ZOVHeader ZOVHeaderBackButton ZOVHeaderTitle
      ZOVHorizontalProductPricePromotion ZOVHorizontalSlider ZOVHTMLTextBlock ZOVIcon ZOVImage
      ZOVImagePropTypes=ZOVImageProps ZOVImageZoomModal ZOVInAppReviewModal ZOVInfo ZOVInfoMenu
      ZOVIosActionSheetSelect ZOVIosPicker ZOVKeyboardAvoidingView ZOVKeyValueList ZOVLink ZOVLoader ZOVMap
      ZOVModal ZOVMultipleProductPromotionDetail ZOVNavigationFooter ZOVNoConnectionStripe ZOVNoLocationStripe
      ZOVNoPromotions ZOVNotificationBadge ZOVNotificationBanner ZOVNurBanner ZOVNurBannerFirstPurchase
      ZOVNurBannerPreApproved ZOVOfferLabel ZOVOldButton ZOVPagination ZOVPasswordRules
      checkout/ZOVPaymentCardComponent
      ZOVPaymentMethodCard ZOVPicker ZOVProgressBar ZOVPromotionDetailBanner ZOVQRCode ZOVQrCodeReader
      ZOVQuestionCard ZOVRadio ZOVRadioButtonFormGroup ZOVRadioButtonGroup ZOVRibbon ZOVSafeAreaView
      ZOVScalableImage ZOVScrollView ZOVSearchInput ZOVSecondaryInfo ZOVSectionList ZOVSelect
      ZOVSelectStoreModal ZOVSingleProductPromotionDetail ZOVSocialButton ZOVSpecialEventStripeCard ZOVStatusBar
      ZOVStoreAddressItem ZOVStripeCard ZOVSwiper ZOVSwitch ZOVTabHeading ZOVTable ZOVTabView ZOVText
      ZOVTextBlock ZOVTextFeedback ZOVTextFormInput ZOVTextInput ZOVToastr ZOVToastrModal ZOVTouchable
      ZOVVerticalDiscountCard ZOVVerticalDiscountCardWrapper ZOVVerticalProductPricePromotion ZOVViewShot
      ZOVVoucher ZOVWebView ZOVWrapper`,
  },
  'src/app/ecomComponents.ts': {
    about: 'Components of the stores.',
    names: `
      ZOVActionButton ZOVAdegaCardProductSample ZOVAdegaHeaderSearch=ZOVStoreHeaderSearch
      ZOVAdegaHeaderSearchIcon=ZOVStoreHeaderSearchIcon ZOVBanner
      ZOVBreadcrumbs ZOVCardOffersLabel ZOVCardProduct ZOVCart ZOVCartBackdropConnected ZOVCartBackdropEvents
      ZOVCartCardProduct ZOVCartFooter ZOVCartOffersLabel ZOVCategoryCard ZOVCounter ZOVCounterWithButton
      ZOVDeliveryCard ZOVDeliveryOnlyLabel ZOVFastSelection ZOVFilterModal ZOVFilterTag ZOVGenericBanner
      ZOVGroupedProductList ZOVHeaderRuvix ZOVList ZOVListItem ZOVOrchestrator ZOVOrderCard
      ZOVOrderPricingSummaryCard payment/ZOVOrderSummary ZOVProductList ZOVProductListEmpty ZOVQuotationOptionSection
      ZOVScheduleSelector ZOVSellerCard ZOVSellerInfoCard ZOVStampsModal ZOVStomp ZOVStoreButtonFooter
      ZOVStoreCartHeader ZOVStoreDeliveryCard ZOVStoreHeaderFilter ZOVStoreHeaderFilterIcon ZOVStoreHeaderSearch
      ZOVStoreHeaderSearchIcon ZOVStoreHeaderSubtitle ZOVStoreHeaderSubtitleDelivery pickUp/ZOVStoreListItem
      ZOVSuggestions ZOVTrackOrderModal withCart`,
  },
  'src/app/fidelityComponents.ts': {
    about: 'Components of the loyalty area.',
    names: `
      ZOVActivatePrizeModal ZOVBalanceInformation ZOVCardPrize ZOVCardStar ZOVCashbackTransation ZOVCoinsAmount
      ZOVCoinsAmountText ZOVEarnOrby ZOVFidelityIcon ZOVFidelityOfferLabel ZOVHistory ZOVHorizontalCardList
      ZOVHowMGMWorks ZOVListDetailMenu ZOVMemberGetMemberPromoTitleHTML ZOVNotificationOptin ZOVNurCard ZOVOrby
      ZOVPassword ZOVPinCodeCard ZOVPrizeBenefit ZOVPrizeChallengeCard ZOVPrizeDetailHeader ZOVPrizeMoreOrby
      ZOVPrizeMoreOrbyCard ZOVPrizePrice ZOVPrizeWalletConnected ZOVRecipeCard ZOVSectionDivider
      ZOVSectionHeader ZOVStarsRange ZOVStatement ZOVStatusLabel ZOVStorageLevel locator/ZOVStoreListItem
      ZOVTransferCard ZOVWalletPrizeDetailCardBonus ZOVWalletPrizeDetailCardMGM ZOVWalletPrizeDetailCardProduct
      ZOVWalletPrizeDetailCardService ZOVWalletPrizeDetailCardVoucher`,
  },
  'src/app/scanAndGoComponents.ts': {
    about: 'Components of the visits in which customers scan their goods.',
    names: `
      ZOVCameraCardProduct ZOVCartHeader ZOVCoffeeCardProduct ZOVCoffeeSlider ZOVOrderResume
      scan/ZOVPaymentCardComponent ZOVProductsListCard ZOVScanAndGoStomp ZOVScanCardProduct ZOVScanCartFooterBar
      ZOVScanFloatingModal ZOVScanFooterButton ZOVScanGoFooter ZOVScanHeader ZOVValidatePaymentStep`,
  },
  'src/app/scanGoFooterViews.ts': {
    about: 'What the older footer of these visits switches between.',
    names: `
      footerMenu/Camera footerMenu/Cart footerMenu/CartFinish footerMenu/CartFloatingModal CoffeeMenu
      footerMenu/Empty footerMenu/Products footerMenu/Start`,
  },
  'src/app/guidedPurchaseSections.ts': {
    about: "Sections of the personal offers' screen.",
    names: `
      FavoriteStoreHeader FavoriteStoreSectionConnected HeaderTitleConnected SearchButton SearchCoverSection
      SearchedDiscountsSectionConnected SearchInputConnected StorageLevelLegendSection`,
  },
  'src/app/baseScreens.ts': {
    about: 'Screens that several areas build their own on.',
    names: `
      BaseOrderErrorScreen BasePixScreen CategoryTabsConnected ConfirmationCodeScreen FAQBaseScreen`,
  },
  'src/app/storeBaseScreens.ts': {
    about: 'Screens that every store builds its own on.',
    names: `
      AddressFormScreen AlreadyBoughtScreen BaseCreditCardFormScreenConnected BaseMyOrdersScreenConnected
      BaseOrderDetailScreen BaseOrderSummaryScreen BaseOrderTrackingScreenConnected BasePaymentMethodSelectionScreen
      BasePaymentSummaryScreen BasePixPaymentScreen BaseScheduleScreen BaseStoreDeliveryScreenConnected MyAddressesScreen
      ProductDetailHeader components/ProductDetailScreen ProductSearchResultScreenConnected ProductSearchScreen
      ProductSpecialScreen departmentSwitches/StoreSwitch`,
  },
  'src/app/screens.ts': {
    about: 'Every screen.',
    firstFrom: 'screens.ts',
    names: screenNames.join(' '),
  },
  'src/app/coreScreens.ts': {
    about: 'The screens that every area may need.',
    firstFrom: 'screens.ts',
    names: `
      AboutScreen AppUnderMaintenanceScreen BaseKeyboardScreen CardDetailsScreenConnected ContactScreen
      DataUsageScreenConnected DocumentBackCaptureScreen DocumentBackPreviewScreen DocumentBackWarningScreen
      DocumentFrontCaptureScreen DocumentFrontPreviewScreen DocumentFrontWarningScreen
      DocumentSelfiePreviewScreen DocumentSelfieWarningScreen GuidedPurchaseFidelityTutorialScreenConnected
      GuidedPurchaseStoreTutorialScreenConnected HomeTutorialScreen LoadingScreenConnected LoginScreenConnected
      MyCardsScreenConnected NotificationScreenConnected PreferencesScreenConnected PreviewAllPhotosScreen
      PrivacyPoliticsScreenConnected ProgramRegulationScreenConnected QrCodeReaderScreenConnected
      ResetPasswordScreenConnected SaveCardCreditCardScreenConnected ScanAndGoRegulationScreenConnected
      SelfieWithDocumentScreen TermsScreenConnected UserTermsScreenConnected ValidationSerasaScreenConnected
      VirtualMenuRegulationScreenConnected WebViewScreen`,
  },
  'src/app/fidelityScreens.ts': {
    about: "The loyalty area's screens.",
    firstFrom: 'screens.ts',
    names: `
      AdegaWebViewScreen=WebViewScreen AvailableStoreDetailScreenConnected AvailableStoresScreenConnected
      CashbackInfoScreenConnected CashbackStatementScreen DeleteUserDataScreen DeleteUserDataValidationScreen
      ExpressCashierSelectStoreScreenConnected ExpressCashierSelectTimeScreenConnected
      ExpressCashierServiceCompletedScreenConnected ExpressCashierServiceRateScreenConnected
      ExpressCashierStoresListScreenConnected ExpressCashierTimeWaitingScreenConnected
      ExpressCashierYourTurnScreenConnected FAQScreenConnected FindStoreScreenConnected
      GuidedPurchaseFidelityScreenConnected HomeFidelityScreenConnected LatestNewsScreenConnected
      MyPrizesScreenConnected NURPreApprovedScreen NURWebViewScreen OrbyScreen PrizeRegulationWebViewScreen
      ProductDetailcreenConnected PromotionsScreenConnected ResearchScreenConnected SignUpScreenConnected
      StoreDetailScreenConnected StoreWebViewScreen=WebViewScreen TaxCouponActionsScreenConnected
      TaxCouponDetailScreenConnected TaxCouponListScreenConnected ValidateCellphoneScreenConnected
      WalletPrizeDetailScreenConnected WalletScreenConnected WineClubWebViewScreen`,
  },
  'src/app/fixedNames.ts': {
    about: 'Names that are fixed for the system, though the app itself has no use for them.',
    names: `
      ACTION_FETCH_AVAIABLE_HOURS ACTION_FETCH_AVAIABLE_HOURS_SUCCESS addAppProductPrefixToModals addProductByCodeSuccess
      createBasketFinished emptyFail fetchExpressCashierStatus fetchExpressCashierStores jumpToMyPrizes
      ecomStack/popToSearch fidelityStack/pushToAdega fidelityStack/pushToCardDetail pushToCashierSelectStore
      nurOpenBankingStack/pushToLogin fidelityStack/pushToMyCards pushToSearchResults pushToStoreSwitchCozivo
      guidedPurchaseFidelityStack/pushToTutorial
      myPrizesStack/pushToWallet nurOpenBankingStack/replaceToHome expressCashier/schedule updateMenuCoffee
      cnpjMask CREDIT_CARD_MASKED_NUMBERS deepLinkExpressCashier deepLinkMGM
      deepLinkMyPrizes deepLinkResearch deepLinksFAQ FETCH_APP_SETTINGS FETCH_APP_SETTINGS_FAILED
      FETCH_APP_SETTINGS_SUCCESS FETCH_APP_THEME FETCH_APP_THEME_FAILED FETCH_APP_THEME_SUCCESS FETCH_AVAILABLE_STORE_FAIL getEmptyCategory
      getExpireDate InsufficientCoinsWarning loginSerasaSuccess navigateToSignUpEditUser nicknameMask OutOfStockWarning parseEmoji
      PromotionMapIn RateMapIn RateMapOut requireNickame resetPassword/actions/resetPassword ScheduleMapIn scrollToIndex
      SET_APP_READY_TO_START SET_CODE_PUSH_REQUIRE_UPDATE startDeepLink updatePassword validateAlphanumericFormat
      validateDate validateFullName validateOver18YearsOld validateRgIssueDateOverToday confirmationCode/validateToken
      validCellphone ZOVDeliveryTypes
      appSettings/setAppReadyToStart resetForm forcePositionUpdate getLocationUf checkIfFeatureIsAvailableFailed
      clearReducerData setReviewCpf=identificationReview/setCpf signIn/setCpf setSapUser fetchProductByCategoryFailed
      setPayments updatePaymentSettings stampsModalInvisible fetchOffer addProductByCodeFailed scanCart/cleanCart
      fetchExpressCashierStoresFailed fetchExpressCashierMessageRate showQrcodeAlert tillIdentification/showCamera
      tillIdentification/hideCamera closeFeedbackModal`,
  },
};
