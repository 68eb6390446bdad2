import type { IconSource } from '../../design-system/icons/Icon';

interface Tab {
  readonly text: string;
  readonly icon: IconSource;
}

/** Tabs of the standalone app, in order. */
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

/** Returns the visible tabs. Scanning receipts is a feature that can be switched off. */
export const tabNames = (hasReceipts: boolean) => (hasReceipts ? all : fewer);

/** Returns the accessibility hint of a tab. Members are used to these texts, spaces included. */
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
