import { ZOVContextMenu } from '@/components/popups/ZOVContextMenu';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { pushToLastPurchases, pushToMyCards, pushToScanAndGoTutorial } from '@/core/navigation/scanAndGoStack';

const options = [
  { text: 'common:my-cards', onPress: pushToMyCards },
  // The cart waits until the customer comes back.
  { text: 'common:cancel-order', onPress: () => replaceToHome() },
  { text: 'common:historic', onPress: pushToLastPurchases },
  { text: 'common:how-it-works', onPress: pushToScanAndGoTutorial },
];

/** What customers can do from everywhere in the store. */
export const ScanAndGoMenu = () => <ZOVContextMenu menuOptions={options} />;
