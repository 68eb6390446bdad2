// Screens that several areas build their own on. For looking a name up; code inside the app takes the file itself.
export { BaseOrderErrorScreen } from '@/features/checkout/orderConclusion/components/BaseOrderErrorScreen';
export { BasePixScreen } from '@/features/checkout/pix/components/BasePixScreen';
export { CategoryTabsConnected } from '@/features/promotions/personalOffers/categories/CategoryTabsConnected';
export { ConfirmationCodeScreen } from '@/features/account/customer/confirmationCode/ConfirmationCodeScreen';
export { FAQBaseScreen } from '@/features/support/faq/FAQBaseScreen';
