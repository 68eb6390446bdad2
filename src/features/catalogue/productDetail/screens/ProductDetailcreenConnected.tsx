/*
 * Draws a read-only page about one product: picture, name, brand, section, description and
 * nutrition table. Nothing is requested or passed in here. The screen shows the `product` found in
 * the product detail state, so that state has to be filled before the page is opened. Each part is
 * left out when its value is missing, which lets one layout serve products with little data.
 */
import { ScrollView, View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { HtmlText } from '@/components/media/HtmlText';
import { ZOVImage } from '@/components/media/ZOVImage';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { ImageManagerService } from '@/utils/ImageManagerService';

import type { ScannedProduct } from '../ScannedProduct';
import { selectProductDetail } from '../selectors';

/**
 * Rows of `table` with these labels repeat what `nutritionalMap` supplies as HTML, so they are
 * kept out of the ordinary rows. The match is exact: 'Rodape' is dropped, while 'Rodapé' would
 * stay as a row.
 */
const headerAndFooter = ['Cabecalho', 'Rodape'];

/**
 * Puts `cabecalho` above the rows and `rodape` below them. Labels serve as React keys, so they
 * have to be unique within a table.
 */
function NutritionalTable({ nutritionalMap, table }: Pick<ScannedProduct, 'nutritionalMap' | 'table'>) {
  const rows = table.filter(({ label }) => !headerAndFooter.includes(label));
  // An empty table hides the whole block, so no title or column heads stand without data.
  if (table.length === 0) return null;
  return (
    <View style={styles.table}>
      <ZOVText bold center textKey="TABELA NUTRICIONAL" style={styles.tableTitle} />
      <View style={styles.portion}>
        <HtmlText html={nutritionalMap?.cabecalho?.value ?? ''} style={styles.portionText} />
      </View>
      <View style={[styles.row, styles.head]}>
        <ZOVText textKey="Item" style={styles.label} />
        <ZOVText center textKey="Quantidade por porção" style={styles.value} />
        <ZOVText center textKey="VD" style={styles.share} />
      </View>
      {rows.map(({ label, value, vd }) => (
        <View key={label} style={styles.row}>
          <ZOVText textKey={label} style={styles.label} />
          <ZOVText center textKey={value} style={styles.value} />
          <ZOVText center textKey={vd} style={styles.share} />
        </View>
      ))}
      <View style={styles.note}>
        <HtmlText html={nutritionalMap?.rodape?.value ?? ''} style={styles.noteText} />
      </View>
    </View>
  );
}

/**
 * Null, undefined and an empty text all give nothing, so a name such as "Marca:" never appears
 * without a value.
 */
const Fact = ({ name, value }: { readonly name: string; readonly value: string | null | undefined }) =>
  value ? (
    <View style={styles.fact}>
      <ZOVText bold textKey={name} />
      <ZOVText textKey={value} style={styles.factValue} />
    </View>
  ) : null;

/** Information about a scanned product. */
function ProductInformationScreen() {
  const { name, brand, shelfList, shortDescription, mapOfImages, nutritionalMap, table } =
    useAppSelector(selectProductDetail).product;
  // Takes the MEDIUM size of entry 0 only. Without a map, an entry or that size this is undefined,
  // and the image is skipped.
  const picture = mapOfImages?.[0]?.MEDIUM;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ZOVCard base style={styles.card}>
        {picture && (
          <ZOVImage
            source={{ uri: ImageManagerService.resolvePath(picture) }}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
        <ZOVText bold accessibilityRole="header" textKey={name} style={styles.name} />
        <Fact name="Marca:" value={brand} />
        <Fact name="Seção:" value={shelfList?.[0]?.name} />
        {!!shortDescription && <HtmlText html={shortDescription} />}
        <NutritionalTable nutritionalMap={nutritionalMap} table={table ?? []} />
      </ZOVCard>
    </ScrollView>
  );
}

/**
 * The head and the data rows share the cell styles `label`, `value` and `share`, which keeps the
 * columns aligned. `value` has a fixed width of 105; the other two divide the rest at roughly five
 * to one (3 to 0.6).
 */
const styles = createStyles({
  page: { padding: PAGE_MARGIN },
  card: { padding: 16 },
  picture: { width: 200, height: 200, alignSelf: 'center' },
  name: { marginVertical: 16, fontSize: 18, color: '$graphiteV2Colors' },
  fact: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  factValue: { flexShrink: 1 },
  table: { marginTop: 16, borderRadius: 4, overflow: 'hidden', backgroundColor: '#f4f4f4' },
  tableTitle: {
    paddingVertical: 12,
    fontSize: 18,
    color: '$tertiaryFontColor',
    backgroundColor: '$ecommercePrimaryColor',
  },
  portion: { padding: 8, backgroundColor: '#4a4a4a' },
  portionText: { textAlign: 'center', color: 'white' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, borderBottomWidth: 1, borderColor: '#ccc' },
  head: { backgroundColor: '#e0e0e0' },
  label: { flex: 3, padding: 8 },
  value: { width: 105, padding: 8 },
  share: { flex: 0.6, paddingVertical: 8 },
  note: { padding: 8 },
  noteText: { textAlign: 'center' },
});

export const ProductDetailcreenConnected = withBaseScreen(ProductInformationScreen, {
  reportsOpening: true,
  topBar: { title: { text: 'Informação do Produto' } },
});
