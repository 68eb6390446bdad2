// Screens that several areas build their own on, by name. Code inside the app takes the screen's own file.
export { ConfirmationCodeScreen } from '@/features/account/customer/confirmationCode/ConfirmationCodeScreen';
