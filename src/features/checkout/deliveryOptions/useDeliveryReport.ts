import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import type { ScreenProps } from '@/components/screen/withBaseScreen';
import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { selectRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';
import { selectDeliveryAddress } from '@/features/checkout/address/selectors';

import { selectDeliveryOption, selectOfferedOptions } from './selectors';

/**
 * Reports the selected delivery once each time the screen comes into view, as soon as the option has changed. `onOther`
 * is called for every change.
 */
export function useDeliveryReport(
  ecomType: ZOVEcomTypeEnum,
  sendToAnalytics: ScreenProps['sendToAnalytics'],
  onOther?: () => void,
) {
  // The screen stays mounted while another shop is open, whose options are in the same slice.
  const isRunning = useAppSelector(selectRunning) === ecomType;
  const selected = useAppSelector(({ deliveryOptionsSelect }) => deliveryOptionsSelect.selected);
  const deliveryOption = useAppSelector(selectDeliveryOption);
  const options = useAppSelector(selectOfferedOptions);
  const zipCode = useAppSelector(selectDeliveryAddress)?.zipCode ?? '';
  const current = selected ?? deliveryOption;
  const isDue = useRef(false);
  // Compared by content: each response creates new objects for the same option.
  const key = current && `${current.name} ${current.storeId}`;
  const before = useRef(key);

  useFocusEffect(
    useCallback(() => {
      isDue.current = true;
    }, []),
  );
  useEffect(() => {
    if (before.current === key) return;
    before.current = key;
    if (current) onOther?.();
    if (!isDue.current || !isRunning || !current) return;
    isDue.current = false;
    sendToAnalytics({
      cliente_cep: String(zipCode),
      atende_regiao: !!selected,
      tipos_entrega_disponiveis: options.map(({ name }) => `${name}|`).join(''),
      tipo_entrega_selecionado: current.name,
    });
  }, [current, key, isRunning, selected, options, zipCode, sendToAnalytics, onOther]);
}
