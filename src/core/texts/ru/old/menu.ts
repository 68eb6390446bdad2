import type { Texts } from '../../Texts';

export const menuOldTexts = {
  'drawer-menu:menu-items:app': 'Ruvix',
  'drawer-menu:menu-items:get-ninjas': 'Ruvena Simplifica',
  'drawer-menu:menu-items:my-economy': 'Meu Consumo',
  'drawer-menu:menu-items:stores': 'Lojas Ruvena',
} satisfies Texts;
