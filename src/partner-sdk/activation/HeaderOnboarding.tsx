import { useNavigation, useRoute } from '@react-navigation/native';

import { HeaderDynamic } from '../home/HeaderDynamic';
import { useParams } from '../providers/ParamsProvider';
import { useBlockBackButton } from './useBlockBackButton';

interface HeaderOnboardingProps {
  /** Disables "back" while the member is being created, since returning to the form could create the member twice. */
  readonly isCreating?: boolean;
}

/** Header of the activation. On its first page "back" leaves the programme. */
export function HeaderOnboarding({ isCreating = false }: HeaderOnboardingProps) {
  const { onGoBack } = useParams();
  const { name } = useRoute();
  const navigation = useNavigation();
  const isFirst = name === 'Greeting' || !navigation.canGoBack();
  useBlockBackButton(isCreating);
  return <HeaderDynamic disabled={isCreating} onPress={isFirst ? onGoBack : navigation.goBack} />;
}
