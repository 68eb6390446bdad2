/*
 * Supplies app-wide wording for maintenance, updates and errors, and builds the two store links
 * from the app ids in settings.
 */
import settings from '#settings';

import type { Texts } from '../../Texts';

/**
 * Both links are computed once at module load, so later changes to settings do not reach them, and
 * an undefined id would put the word 'undefined' in the link. The App Store template adds the 'id'
 * prefix itself: a setting of 123 ends the link in 'id123'.
 */
export const appOldTexts = {
  'app-under-maintenance:title': 'Indisponível temporariamente',
  'appstore:link': `https://apps.apple.com/br/app/id${settings.APPSFLYER_IOS_APP_ID}`,
  'code-push:cache-clean': 'Dados removido com sucesso!',
  'code-push:installing': 'Instalando atualização, aguarde.',
  'deep-link:error:not-logged-user': 'Ops! Você precisa estar logado para navegar por esse link.',
  'error:connection': 'Ops! Ocorreu um erro de conexão, tente novamente',
  'error:unexpected': 'Ocorreu um erro inesperado.',
  'googleplay:link': `https://play.google.com/store/apps/details?id=${settings.APPSFLYER_ANDROID_APP_ID}`,
  'tax-coupon:card:unavaible:confirm': 'OK',
  'unexpected:error': 'Ops! Ocorreu um erro inesperado.',
  'update:confirmation': 'ATUALIZAR',
  'update:description':
    'Atualizamos o aplicativo para proporcionar uma experiência ainda melhor para você. Atualize a sua versão e continue aproveitando todas as vantagens do aplicativo.',
  'update:title': 'Atualize seu aplicativo',
} satisfies Texts;
