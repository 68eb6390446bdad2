import { useNavigation, useRoute } from '@react-navigation/native';

import { useParams } from '../entry/ParamsProvider';
import { HeaderDynamic } from '../home/HeaderDynamic';

/** The header of the pages on which a customer joins. Back from the first one leaves the programme. */
export function HeaderOnboarding() {
  const { onGoBack } = useParams();
  const { name } = useRoute();
  const navigation = useNavigation();
  const isFirst = name === 'Greeting' || !navigation.canGoBack();
  return <HeaderDynamic onPress={isFirst ? onGoBack : navigation.goBack} />;
}
