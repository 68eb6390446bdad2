import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { CHATBOT_SCREENS } from './chatbotScreens';
import { replaceRoot } from './rootNavigation';
import { ROOT_STACKS } from './rootRoutes';

export const LOGIN_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.FIDELITY, {
  NAME: 'login-stack',
  TAB_NAME: 'login-tab',
  SCREEN: {
    HOME: 'autenticacao:home',
    INITIAL_AUTH_FORM: 'autenticacao:login:cpf',
    SIGN_IN: 'autenticacao:login:senha',
    VALIDATION_SERASA: 'autenticacao:cadastro:dados-pessoais',
    SIGN_UP_SECOND_STEP: 'autenticacao:cadastro:dados-login',
    SIGN_UP: 'Cadastro de dados do usuario',
    RESET_PASSWORD: 'Resete Senha',
    METHOD_SELECTION: 'autenticacao:esqueci-senha:metodo-recuperacao',
    PASSWORD_RECOVERY_SMS: 'autenticacao:esqueci-senha:sms-codigo',
    PASSWORD_RECOVERY_EMAIL: 'autenticacao:esqueci-senha:email-link',
    NEW_PASSWORD: 'autenticacao:esqueci-senha:nova-senha',
    FORGOT_PASSWORD_UPDATE_DATA: 'autenticacao:reset-senha:dados-pessoais',
    DOCUMENT_FRONT_WARNING: 'autenticacao:reset-senha:intro-frente',
    DOCUMENT_FRONT_CAPTURE: 'autenticacao:reset-senha:foto-frente',
    DOCUMENT_FRONT_PREVIEW: 'autenticacao:reset-senha:verificar-frente',
    DOCUMENT_BACK_WARNING: 'autenticacao:reset-senha:intro-verso',
    DOCUMENT_BACK_CAPTURE: 'autenticacao:reset-senha:foto-verso',
    DOCUMENT_BACK_PREVIEW: 'autenticacao:reset-senha:verificar-verso',
    DOCUMENT_SELFIE_WARNING: 'autenticacao:reset-senha:intro-selfie',
    DOCUMENT_SELFIE_CAPTURE: 'autenticacao:reset-senha:foto-selfie',
    DOCUMENT_SELFIE_PREVIEW: 'autenticacao:reset-senha:verificar-selfie',
    ALL_PHOTOS_PREVIEW: 'autenticacao:reset-senha:confirmacao',
    TERMS: 'Termos de Uso',
    USER_TERMS: 'Termos de uso',
    PROGRAM_REGULATIONS: 'Regulamentos do programa',
    PRIVACY_POLITICS: 'Politicas de Privacidade',
    SCAN_AND_GO_TERMS: 'Termos do Dozu rud Az',
    VIRTUAL_MENU_TERMS: 'Termos do Cardapio Virtual',
    USAGE_CONTRACT: 'Tela de termos de uso',
    DATA_USAGE: 'Tela de como usamos seus dados',
    ABOUT: 'Sobre',
    FIND_STORE: 'Encontrar Loja',
    FIND_STORE_DETAIL: 'Detalhes da Loja',
    FAQ: 'FAQ',
    ...CHATBOT_SCREENS,
  },
});

/** Starts the app's root anew with the login area, on its home. */
export const replaceToLogin = (params?: object) => replaceRoot(ROOT_STACKS.LOGIN, LOGIN_STACK.SCREEN.HOME, params);
