/*
 * Alerts of the home that differ only in id and content and share one private HomeAlert. Each
 * section passes its id and texts; HomeAlert asks useIsModalShown whether that id may show and
 * dispatches the closing action for it on confirmation. The sections can stay mounted all the
 * time, because visibility comes from the store and the focus alone.
 */
import { images } from '#images';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVAlert, type ZOVAlertProps } from '@/components/popups/ZOVAlert';
import { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectSocialProvider } from '@/features/account/signIn/selectors';
import { createStyles } from '@/theme/createStyles';
import { formatSocialProviderName } from '@/utils/formatSocialProviderName';

import { setModalIdToClose } from '../actions';
import { useIsModalShown } from './useIsModalShown';

/**
 * Sections choose only the content. Visibility, the button and closing aren't theirs to set.
 */
interface HomeAlertProps extends Pick<ZOVAlertProps, 'title' | 'text' | 'textParams' | 'CustomComponent'> {
  id: ZOVModalIdEnum;
}

/** Alert of the home's queue, shown when its turn has come. */
function HomeAlert({ id, ...content }: HomeAlertProps) {
  const isVisible = useIsModalShown(id);
  const dispatch = useAppDispatch();
  // The content is spread first, so that the fixed props after it win over it.
  return (
    <ZOVAlert
      {...content}
      v4
      isVisible={isVisible}
      onConfirmText="common:got-it"
      onConfirm={() => dispatch(setModalIdToClose(id))}
    />
  );
}

/**
 * styles is declared further down. That works because it is read on rendering, after the module
 * has been evaluated.
 */
const Welcome = () => <ZOVImage source={images.WELCOME} resizeMode="contain" style={styles.welcome} />;

export const CompleteRegistrationSection = () => (
  <HomeAlert
    id={ZOVModalIdEnum.SIGN_UP_REGISTRATION_COMPLETE}
    title="sign-up:registration-complete:title"
    text="sign-up:registration-complete:message"
    CustomComponent={Welcome}
  />
);

/**
 * The provider's name goes into the text as a parameter. The fallback keeps that parameter a
 * string when no name can be formatted.
 */
export function SocialLoginAlertSection() {
  const provider = useAppSelector(selectSocialProvider);
  return (
    <HomeAlert
      id={ZOVModalIdEnum.SOCIAL_LOGIN_COMPLETE}
      title="signin:social-signin:alert:title"
      text="signin:social-signin:complete"
      textParams={{ appName: getText('app-name'), socialProvider: formatSocialProviderName(provider) ?? '' }}
    />
  );
}

export const DeleteUserDataAlertSection = () => (
  <HomeAlert
    id={ZOVModalIdEnum.DELETE_USER_DATA_ALERT}
    title="delete-user-data:alert-modal-title"
    text="delete-user-data:alert-toast-text"
  />
);

const styles = createStyles({ welcome: { alignSelf: 'center', width: 216, height: 139, marginBottom: 16 } });
