/*
 * Supplies the footer tab captions together with the longer phrases meant for screen readers.
 */
import type { Texts } from '../../Texts';

/**
 * A tab needs both its plain key and the matching ':accessibility' key; the spoken phrase
 * describes the action, as in 'Pedidos' and 'acessar meus pedidos'.
 */
export const footerTab = {
  'footer-tab:home': 'Início',
  'footer-tab:home:accessibility': 'acessar página inicial',
  'footer-tab:guided-purchase': 'Descontos',
  'footer-tab:guided-purchase:accessibility': 'acessar descontos',
  'footer-tab:ecom': 'Compre',
  'footer-tab:ecom:accessibility': 'acessar páginas de compras online',
  'footer-tab:my-orders': 'Pedidos',
  'footer-tab:my-orders:accessibility': 'acessar meus pedidos',
  'footer-tab:menu': 'Menu',
  'footer-tab:menu:accessibility': 'acessar menu de opções',
} satisfies Texts;
