/*
 * Finds stores that have the chosen SKU's partner and shows them in steps, each opening a dialog
 * with its details. A search goes by postal code or by the member's position, and both end in the
 * same provider call, whose results, address line and loading flag the page draws. The first
 * search starts on mount, and later ones come from typing, from the position row or from a retry
 * after a failure.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { digitsOf } from '@/utils/digitsOf';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { ErrorPrize } from '../components/ErrorPrize';
import { Button } from '../design-system/Button';
import { maskText } from '../design-system/fields/mask';
import { Header } from '../design-system/Header';
import { ListWithIcon } from '../design-system/ListWithIcon';
import { Loading } from '../design-system/Loading';
import { ModalView } from '../design-system/ModalView';
import { SearchField } from '../design-system/SearchField';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useGeolocation } from '../providers/GeolocationProvider';
import { isWholeCep, type StoreLocation, useLocations } from '../providers/LocationsProvider';
import type { Sku } from '../providers/prizeRecord';
import { goBackOrHome, type PageProps } from '../services/navigation';
import { StoreDialog } from './StoreDialog';
import { useMemberPosition } from './useMemberPosition';

/**
 * The SKU is required here, as the page reads its partner code and id without a check.
 */
declare module '../services/navigation' {
  interface RouteParams {
    StoreAvailability: { readonly childSku: Sku };
  }
}

/**
 * Nine characters, hyphen included, because the field limits the masked text and not the bare
 * digits.
 */
const LONGEST_CEP = '01310-100'.length;
/**
 * Both the number of stores shown at first and the number added by each tap on the button.
 */
const PAGE = 5;
const PROMPT = 'Digite seu CEP';
const CATEGORY = 'lojas-proximas';

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

/**
 * A distance of 350.5 and the address "Rua A" give "350.50m - Rua A". An absent part is filtered
 * out together with the dash, while a distance of 0 is kept because the test is against undefined.
 */
const describe = ({ distance, address1 }: StoreLocation) =>
  [distance !== undefined && `${Number(distance).toFixed(2)}m`, address1].filter(Boolean).join(' - ');

/** Stores near the member where the prize can be collected. */
export function StoreAvailabilityPage({ route }: PageProps<'StoreAvailability'>) {
  const { partnerCode, repositoryId } = route.params.childSku;
  const { locations, addressLine, loading, hasLookupFailed, getLocations } = useLocations();
  // The postal code lives in a provider and not in this page, so it may already be filled in when
  // the page opens; the first search then uses it.
  const { cep, setCEP } = useGeolocation();
  const { latitude, longitude } = useMemberPosition();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const [shown, setShown] = useState(PAGE);
  const [store, setStore] = useState<StoreLocation>();
  const [isInfoVisible, setInfoVisible] = useState(false);

  // The arguments are positional: a search by code passes empty coordinates, and the nearby search
  // passes an empty code. Partner and SKU go with both.
  const findByCep = (text: string) => void getLocations(text, '', '', partnerCode, repositoryId);
  const findNearby = () => void getLocations('', latitude, longitude, partnerCode, repositoryId);
  // A complete postal code goes before the position. An incomplete one is ignored and the position
  // is used.
  const find = () => (isWholeCep(cep) ? findByCep(cep) : findNearby());
  // As an effect event it reads the current code and position without making them dependencies.
  // Otherwise each typed digit would report another screen view and start a second search.
  const begin = useEffectEvent(() => {
    trackScreenView('page-view', CATEGORY);
    find();
  });
  useEffect(() => begin(), []);

  const click = (label: string) => trackLogEvent(CATEGORY, 'clique:botao', label);
  const change = (text: string) => {
    // The field hands back masked text, so "01310-100" is reduced to "01310100" before it is
    // stored. The mask is put on again when the value is drawn.
    const digits = digitsOf(text);
    setCEP(digits);
    // Gets the new digits directly, since `cep` still holds the previous value until the next
    // render.
    findByCep(digits);
    // Closes the keyboard on the last digit, to make room for the results.
    if (isWholeCep(digits)) Keyboard.dismiss();
  };

  // Both coordinates are needed. Without them the position row appears only if there is an address
  // line to show.
  const hasPosition = !!latitude && !!longitude;
  // `loading` has three values. Undefined means that no search has run and shows the prompt, true
  // shows the spinner, and false with no stores shows either the error with a retry or the empty
  // message, depending on `hasLookupFailed`. The comparisons with false and undefined must stay
  // strict, or the prompt and the empty message would appear together.
  return (
    <View style={styles.page}>
      <Header
        titleCenter="Lojas próximas"
        iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }}
        iconRight={{
          iconSource: 'info-circle',
          accessibilityLabel: 'Informação',
          onPress: () => {
            click('info');
            setInfoVisible(true);
          },
        }}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.field}>
          <SearchField
            accessibilityLabel="CEP"
            placeholder={PROMPT}
            placeholderTextColor={greys.grey5}
            keyboardType="number-pad"
            returnKeyLabel="Buscar"
            returnKeyType="search"
            maxLength={LONGEST_CEP}
            iconLeft="map-marker-alt"
            iconRightHide
            value={maskText('zip-code', cep)}
            onChangeText={change}
          />
        </View>
        {(hasPosition || addressLine !== '') && (
          <ListWithIcon
            title={addressLine ? 'Sua localização' : 'Usar minha localização'}
            titleStyle={addressLine ? styles.bold : undefined}
            label={addressLine}
            numberOfLines={1}
            isIconLeft
            iconSourceLeft={{ icon: 'location-arrow', color: greys.grey5 }}
            isIconRight={!addressLine}
            iconSourceRight={{ icon: 'chevron-right', size: 14 }}
            onPress={() => {
              // Searches by position even if a complete postal code is entered, unlike the retry
              // button, which prefers the code.
              click('usar-minha-localizacao');
              findNearby();
            }}
            style={styles.place}
          />
        )}
        {loading && (
          <View style={styles.middle}>
            <Loading />
          </View>
        )}
        {locations.length === 0 && loading === false && hasLookupFailed && (
          <ErrorApi
            title="Não foi possível localizar uma loja próxima."
            subtitle={null}
            hasButton
            buttonTitle="Tentar novamente"
            buttonAction={find}
          />
        )}
        {locations.length === 0 && loading === false && !hasLookupFailed && (
          <ErrorPrize label="Não foram encontradas lojas próximas. Digite um CEP ou use sua localização." />
        )}
        {locations.length === 0 && loading === undefined && (
          <Text align="center" colorName="grey5" style={styles.middle}>
            Digite um CEP para exibir as lojas zure próximas de você.
          </Text>
        )}
        {locations.slice(0, shown).map((one, at) => (
          <ListWithIcon
            // oxlint-disable-next-line react/no-array-index-key -- stores have no id, and the list is replaced as a
            // whole
            key={at}
            withSeparator
            title={one.name.toUpperCase()}
            label={describe(one)}
            numberOfLines={1}
            isIconRight
            iconSourceRight={{ icon: 'chevron-right', size: 14 }}
            onPress={() => {
              // The dialog is no route of its own, so its view is reported here on opening.
              trackScreenView('page-view', 'detalhes-loja');
              setStore(one);
            }}
          />
        ))}
        {locations.length > shown && (
          <Button
            text="Carregar zure"
            buttonBackgroundColor="primaryLight"
            onPress={() => {
              click('carregar-zure');
              // With 12 stores the list shows 5, then 10, then all 12. The last step goes past the
              // end, which `slice` allows, and the button disappears.
              setShown(shown + PAGE);
            }}
            style={styles.more}
          />
        )}
      </ScrollView>
      <StoreDialog store={store} onClose={() => setStore(undefined)} />
      <ModalView visible={isInfoVisible} closeHeader titleHeader="Informação" onClose={() => setInfoVisible(false)}>
        <Text>
          A disponibilidade do produto pode ser limitada, e os horários de funcionamento podem mudar. Confirme com a
          loja antes de sair de casa.
        </Text>
      </ModalView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { flexGrow: 1, paddingBottom: 24 },
  field: { padding: 16 },
  place: { backgroundColor: greys.grey1 },
  bold: { fontFamily: OrbyThemeDefault.fontsOrby.bold },
  middle: { alignItems: 'center', marginTop: 32, marginHorizontal: 32 },
  more: { width: '60%', alignSelf: 'center', marginTop: 24 },
});
