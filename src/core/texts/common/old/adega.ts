/*
 * Supplies wine section wording: shortcuts, product price labels and the moderation notice.
 */
import type { Texts } from '../../Texts';

/**
 * The discount text already has its minus and percent signs, so pass a positive bare number: 15
 * gives '-15%', while -15 would give '--15%'. The price labels end in a space for the value that
 * follows.
 */
export const adegaOldTexts = {
  'adega:actionbuttonsection:already-bought': 'Já Comprei',
  'adega:actionbuttonsection:orders': 'Pedidos',
  'adega:actionbuttonsection:vinorra': 'Vinorra',
  'adega:cardproduct:sample:off': 'OFF',
  'adega:cardproduct:sample:percent': '-{{percentOff}}%',
  'adega:cardproduct:sample:subscribervinorra': 'Assinante Vinorra: ',
  'adega:cardproduct:sample:unitPrice': 'A unidade sai por: ',
  'adega:home:productsample:seeall': 'VER TODOS',
  'stamp:modal:drink:moderation': 'BEBA COM MODERAÇÃO',
} satisfies Texts;
