import { ZOVContextMenu } from '@/components/popups/ZOVContextMenu';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { pushToLastPurchases, pushToMyCards, pushToScanAndGoTutorial } from '@/core/navigation/scanAndGoStack';

const options = [
  { text: 'common:my-cards', onPress: pushToMyCards },
  // Keeps the cart for the customer's next visit.
  { text: 'common:cancel-order', onPress: () => replaceToHome() },
  { text: 'common:historic', onPress: pushToLastPurchases },
  { text: 'common:how-it-works', onPress: pushToScanAndGoTutorial },
];

/** The menu in the top bar of all scan and go screens. */
export const ScanAndGoMenu = () => <ZOVContextMenu menuOptions={options} />;
