import type { Texts } from '../../Texts';

export const menuOldTexts = {
  'drawer-menu:menu-items:app': 'Clube Kelmar',
  'drawer-menu:menu-items:get-ninjas': 'Kelmar Facilita',
  'drawer-menu:menu-items:my-economy': 'Minha Economia Kelmar',
  'drawer-menu:menu-items:stores': 'Lojas do Kelmar',
} satisfies Texts;
