import type { RootState } from '@/core/state';

export const selectLogin = (state: RootState) => state.login;
export const selectIsLoginLoading = (state: RootState) => state.login.loading;
export const selectIsSocialLoginLoading = (state: RootState) => state.login.isSocialLoginLoading;
/** Selects the CPF of the last check, digits only. */
export const selectLoginCpf = (state: RootState) => state.login.cpf;
export const selectCpfInfo = (state: RootState) => state.login.cpfInfo;
/** Selects the provider of the account to be linked; empty outside a social sign-in. */
export const selectSocialProvider = (state: RootState) => state.login.socialProvider;
export const selectActiveLinks = (state: RootState) => state.login.unauthenticatedLinks;
