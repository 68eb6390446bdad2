/*
 * Shows why an order failed, with content chosen by error code and a top bar in the store's
 * colour. Two PIX errors have a content of their own that names the order; other codes share a
 * general one. The contents differ in picture and texts alone and leave the layout and the actions
 * to `OrderErrorContent`. The screen works out the colour from `ecomType` and hands the remaining
 * props on unchanged.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useLayoutEffect } from 'react';

import { images } from '#images';
import type { TopBarParams } from '@/components/screen/ScreenParams';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVOrderErrorCode } from '@/core/enums/ZOVOrderErrorCode';
import { getStoreColor } from '@/core/shop/storeTheme';
import { styleText } from '@/theme/createStyles';

import { type OrderErrorActions, OrderErrorContent } from './OrderErrorContent';

/**
 * What a content needs: the actions, passed through to `OrderErrorContent`, and the order, whose
 * id may be unknown.
 */
interface ContentProps extends OrderErrorActions {
  readonly concludedOrder: { readonly id?: string | number | undefined };
}

const { PIX_PAYMENT_EXPIRED, PIX_SECRET_NOT_GENERATED } = ZOVOrderErrorCode;
const { ORDER_CANCELED_ERROR, QR_CODE_ERROR } = images.ORDER_ERROR;

/**
 * `concludedOrder` is taken out of the props because it is used here, for the order number; the
 * rest goes on as it is. The description is split into three parts so that the middle one, with
 * the number, can be bold.
 */
const PixPaymentExpiredErrorContent = ({ concludedOrder, ...actions }: ContentProps) => (
  <OrderErrorContent
    {...actions}
    image={ORDER_CANCELED_ERROR}
    title="order:error:payment:pix:payment-expired:title"
    descriptionBlock={[
      { textKey: 'order:error:payment:pix:payment-expired:description-1' },
      {
        bold: true,
        textKey: 'order:error:payment:pix:payment-expired:description-2',
        textParams: { orderNumber: concludedOrder.id },
      },
      { textKey: 'order:error:payment:pix:payment-expired:description-3' },
    ]}
  />
);

/**
 * Built like the content for an expired payment, with its own picture and texts.
 */
const PixSecretNotGeneratedErrorContent = ({ concludedOrder, ...actions }: ContentProps) => (
  <OrderErrorContent
    {...actions}
    image={QR_CODE_ERROR}
    title="order:error:payment:pix:secret-not-generated:title"
    descriptionBlock={[
      { textKey: 'order:error:payment:pix:secret-not-generated:description-1' },
      {
        bold: true,
        textKey: 'order:error:payment:pix:secret-not-generated:description-2',
        textParams: { orderNumber: concludedOrder.id },
      },
      { textKey: 'order:error:payment:pix:secret-not-generated:description-3' },
    ]}
  />
);

/**
 * Used for failures without a special explanation, so its text gets no order number.
 */
const DefaultOrderErrorContent = (actions: ContentProps) => (
  <OrderErrorContent
    {...actions}
    image={ORDER_CANCELED_ERROR}
    title="order:error:default:title"
    descriptionBlock={[{ textKey: 'order:error:default:description' }]}
  />
);

/**
 * The type admits undefined, which forces a lookup to deal with codes that have no entry. A new
 * special content needs just a component and an entry here.
 */
const contents: Readonly<Record<string, ComponentType<ContentProps> | undefined>> = {
  [PIX_PAYMENT_EXPIRED]: PixPaymentExpiredErrorContent,
  [PIX_SECRET_NOT_GENERATED]: PixSecretNotGeneratedErrorContent,
};

/**
 * `storeColor` is left out because the screen derives it from `ecomType`; a caller can't set it.
 */
interface Props extends Omit<ContentProps, 'storeColor'> {
  readonly ecomType: ZOVEcomTypeEnum;
  /** A `ZOVOrderErrorCode`; others are shown as "DEFAULT". */
  readonly errorCode?: string | undefined;
  /**
   * Replaces what the close button does. If it is missing, the key is left out of the bar's
   * parameters and not set to undefined.
   */
  readonly onBackButtonPress?: () => void;
}

/** Shown when an order has failed. */
export function BaseOrderErrorScreen({ ecomType, errorCode = '', onBackButtonPress, ...others }: Props) {
  const navigation = useNavigation();
  const storeColor = getStoreColor(ecomType);
  // Sets the bar before the first paint. The effect runs again when `onBackButtonPress` changes,
  // so a caller should pass the same function between renders; an inline one would set the
  // parameters again each time.
  useLayoutEffect(() => {
    const color = styleText(storeColor);
    const topBar: TopBarParams = {
      backButtonIcon: 'close',
      backButtonIconSize: 16,
      title: { text: 'order:default-screen-title' },
      rightButtons: [{ component: () => <ZOVIcon name="safe_enviroment" size={30} color={color} /> }],
      ...(onBackButtonPress && { onBackButtonPress }),
    };
    navigation.setParams({ topBar } as never);
  }, [navigation, storeColor, onBackButtonPress]);

  // Chosen by lookup on each render, so a changed `errorCode` swaps the content.
  const Content = contents[errorCode] ?? DefaultOrderErrorContent;
  return <Content {...others} storeColor={storeColor} />;
}
