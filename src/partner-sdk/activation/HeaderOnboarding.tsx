import { useNavigation, useRoute } from '@react-navigation/native';

import { HeaderDynamic } from '../home/HeaderDynamic';
import { useParams } from '../providers/ParamsProvider';
import { useBlockBackButton } from './useBlockBackButton';

interface HeaderOnboardingProps {
  /** Nobody leaves a page that creates the member: coming back to it would create the member again. */
  readonly isCreating?: boolean;
}

/** The header of the pages on which a customer joins. Back from the first one leaves the programme. */
export function HeaderOnboarding({ isCreating = false }: HeaderOnboardingProps) {
  const { onGoBack } = useParams();
  const { name } = useRoute();
  const navigation = useNavigation();
  const isFirst = name === 'Greeting' || !navigation.canGoBack();
  useBlockBackButton(isCreating);
  return <HeaderDynamic disabled={isCreating} onPress={isFirst ? onGoBack : navigation.goBack} />;
}
