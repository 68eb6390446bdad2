/*
 * Shows the tab view and the statement list in several arrangements given to phones. The tab
 * scenes reuse one set of prepared pages, while the statement scenes pass month data and a small
 * component that draws each purchase.
 */
import { View } from 'react-native';

import { ZOVStatement } from '@/components/lists/ZOVStatement';
import { ZOVTabHeading } from '@/components/lists/ZOVTabHeading';
import { ZOVTabView } from '@/components/lists/ZOVTabView';
import { ZOVText } from '@/components/text/ZOVText';

import { phones } from './Phones';

/**
 * Six entries, so initialTab={5} opens the last one, Junho, counting from zero.
 */
const months = ['Janeiro', 'Fevereiro', 'Março', 'Abril', 'Maio', 'Junho'];
/**
 * Built once on import and shared by the tab scenes; the last scene takes the first two with
 * slice.
 */
const pages = months.map((title) => (
  <ZOVTabHeading key={title} title={title} v4>
    <View style={{ padding: 16 }}>
      <ZOVText textKey={`Extrato de ${title}`} />
    </View>
  </ZOVTabHeading>
));

/**
 * Draws the store alone, although each purchase also carries a date.
 */
const Purchase = ({ transaction }: { transaction: { readonly date: string; readonly store: string } }) => (
  <ZOVText textKey={transaction.store} />
);
/**
 * Same store throughout, so only the dates tell the four purchases apart.
 */
const purchases = ['2026-03-28', '2026-03-21', '2026-03-12', '2026-03-02'].map((date) => ({ date, store: 'Paulista' }));

/** Pages under their titles. */
export const KitTabs = phones({
  'tabs centred, opened on the last': () => (
    <ZOVTabView initialTab={5} withShadow>
      {pages}
    </ZOVTabView>
  ),
  'tabs from the left': () => <ZOVTabView centralized={false}>{pages}</ZOVTabView>,
  'a statement': () => (
    <ZOVStatement
      tabs={[
        { month: 'Janeiro', statement: [] },
        { month: 'Fevereiro', statement: [] },
        { month: 'Março', statement: purchases },
      ]}
      TransactionContent={Purchase}
    />
  ),
  'a month without movements': () => (
    <ZOVStatement tabs={[{ month: 'Janeiro', statement: [] }]} TransactionContent={Purchase} />
  ),
  'two tabs, parts of the next page': () => (
    <ZOVTabView centralized={false} overFlowSize={60}>
      {pages.slice(0, 2)}
    </ZOVTabView>
  ),
});
