import type { IconSource } from '../../design-system/icons/Icon';

interface Tab {
  readonly text: string;
  readonly icon: IconSource;
}

/** The tabs of the programme's own app, in their order. */
export const tabs = {
  HomePage: { text: 'Início', icon: 'home' },
  Explore: { text: 'Explorar', icon: 'search' },
  MyExchanges: { text: 'Trocas', icon: 'box-open' },
  TaxReceipt: { text: 'Ler cupom', icon: 'qrcode' },
  HelpOrby: { text: 'Ajuda', icon: 'comments' },
} as const satisfies Record<string, Tab>;

export type TabName = keyof typeof tabs;

const all = Object.keys(tabs) as TabName[];
const fewer = all.filter((name) => name !== 'TaxReceipt');

/** Receipts are read only where that is switched on. */
export const tabNames = (hasReceipts: boolean) => (hasReceipts ? all : fewer);

/** What a screen reader tells of a tab; the texts are what members are used to, blanks included. */
export function tabHint(name: TabName, isFocused: boolean, count: number) {
  const mark = isFocused ? 'Selecionado,' : '';
  switch (name) {
    case 'HomePage':
      return `[barra de abas] ${mark} Início, [tabulação], 1 de ${count}.`;
    case 'Explore':
      return `[barra de abas] ${mark} Explorar, [tabulação], 2 de ${count}.`;
    case 'MyExchanges':
      return `[barra de abas]${mark}  Trocas, [tabulação], 3 de ${count}.`;
    case 'TaxReceipt':
      return `[barra de abas] ${mark} Ler cupom, [tabulação], 4 de 5.`;
    case 'HelpOrby':
      return `[barra de abas] ${mark} Ajuda, [tabulação], ${count} de ${count}.`;
  }
}
