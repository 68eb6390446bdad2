/*
 * Asks the member to update and opens the store's address, which the configuration holds under
 * 'appStores' for each platform. Platforms other than iOS use the 'android' entry. The update
 * button is the only one, so the page itself offers no way past it.
 */
import { Platform } from 'react-native';

import { openOutside } from '@/platform/linking/openOutside';

import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { NoticePage } from './NoticePage';

/** Shown when the back-end no longer supports this version of the standalone app. */
export function NewAppVersionPage() {
  const { getConfigByName } = useApiConfig();
  return (
    <NoticePage
      drawing={Images.newVersion}
      titleType="h2"
      title="Uma nova versão do app já está disponível!"
      text="Para continuar juntando e trocando orby é necessário atualizar seu aplicativo"
    >
      <Button
        text="Atualizar agora"
        onPress={() => void openOutside(getConfigByName('appStores', Platform.OS === 'ios' ? 'ios' : 'android'))}
      />
    </NoticePage>
  );
}
