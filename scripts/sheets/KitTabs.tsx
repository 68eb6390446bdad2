import { View } from 'react-native';

import { ZOVTabHeading } from '@/components/lists/ZOVTabHeading';
import { ZOVTabView } from '@/components/lists/ZOVTabView';
import { ZOVText } from '@/components/text/ZOVText';

import { phones } from './Phones';

const months = ['Janeiro', 'Fevereiro', 'Março', 'Abril', 'Maio', 'Junho'];
const pages = months.map((title) => (
  <ZOVTabHeading key={title} title={title} v4>
    <View style={{ padding: 16 }}>
      <ZOVText textKey={`Extrato de ${title}`} />
    </View>
  </ZOVTabHeading>
));

/** Pages under their titles. */
export const KitTabs = phones({
  'tabs centred, opened on the last': () => (
    <ZOVTabView initialTab={5} withShadow>
      {pages}
    </ZOVTabView>
  ),
  'tabs from the left': () => <ZOVTabView centralized={false}>{pages}</ZOVTabView>,
  'two tabs, parts of the next page': () => (
    <ZOVTabView centralized={false} overFlowSize={60}>
      {pages.slice(0, 2)}
    </ZOVTabView>
  ),
});
