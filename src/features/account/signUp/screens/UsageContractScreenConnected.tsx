/*
 * Shows three legal documents in tabs, one at a time. The selected index is the sole state: it
 * picks the document's address from the store, the highlighted tab and the title.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Tabs } from '@/components/lists/Tabs';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { getText } from '@/core/getText';
import type { UsageContractParams } from '@/core/navigation/loginStack';
import { useAppSelector } from '@/core/state';
import { selectRegulationUrl } from '@/features/account/about/selectRegulationUrl';
import { createStyles } from '@/theme/createStyles';

import { formFrame } from '../../forms/FormPage';
import { DocumentPage } from '../components/DocumentPage';

/**
 * The order must match that of the tabs below, since one index is used for both.
 */
const documents = ['terms_of_use', 'privacy_policy', 'program_detail'] as const;

const tabs = () => [
  { name: 'sign-up:terms-of-use' },
  { name: 'sign-up:privacy-policy' },
  { name: `${getText('sign-up:fidelity-program')} ${getText('common:fidelity-program')}` },
];

/**
 * Accepts just an index that has a document: 2 stays 2, while 3, the string '1' and a missing
 * parameter all give 0.
 */
const placeOf = (tab: unknown) => (typeof tab === 'number' && documents[tab] ? tab : 0);

/** Documents that new customers agree to. */
function UsageContractScreen({ route }: ScreenProps<UsageContractParams>) {
  const [selected, select] = useState(() => placeOf(route.params?.tab));
  const uri = useAppSelector((state) => selectRegulationUrl(state, documents[selected]!));
  const categories = tabs();

  // The key makes React mount a new page for each tab, so no state of the previous document
  // carries over.
  return (
    <View style={styles.page}>
      <Tabs categories={categories} selectedCategoryIndex={selected} onTabPress={select} />
      <DocumentPage key={selected} uri={uri} title={categories[selected]!.name} />
    </View>
  );
}

export const UsageContractScreenConnected = withBaseScreen(UsageContractScreen, formFrame);

const styles = createStyles({ page: { flex: 1 } });
