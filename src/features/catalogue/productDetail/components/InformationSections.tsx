/*
 * Renders the descriptive sections of a product page: a specialist's comment, the contents of a
 * kit, further attribute groups, and tables of nutrition, guaranteed levels and enrichment. The
 * first three draw on `attributeGroups`, where groups and attributes are found by code; the tables
 * each have a field of their own. Groups become lists of pairs through `Pairs`, tables go through
 * `Facts`, and both put their content into `Section`. A section without data renders nothing,
 * title included, so the caller needn't check what the product has.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVKeyValueList } from '@/components/lists/ZOVKeyValueList';
import { ZOVTable } from '@/components/lists/ZOVTable';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVAttributeGroupsEnum } from '@/core/enums/ZOVAttributeGroupsEnum';
import { ZOVSpecialistInfoEnum as Specialist } from '@/core/enums/ZOVSpecialistInfoEnum';
import type { TextKey } from '@/core/getText';
import { getText } from '@/core/getText';
import type { AttributeGroup, AttributeTable, ProductAttribute, ProductFields } from '@/core/models/CategoryProduct';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { SpecialistComment } from './SpecialistComment';

/**
 * Partial, because a product may lack any of these fields.
 */
type Page = Pick<
  Partial<ProductFields>,
  'attributeGroups' | 'nutritionalMap' | 'guaranteedAnalysis' | 'enrichmentTable'
>;

/** Some back-ends send numeric codes as numbers, and null for none. */
const hasCode = (code: string) => (one: { readonly code?: string }) => String(one.code).toLowerCase() === code;

/** Returns the attributes of one group; empty when the product lacks it. */
export const attributesOf = (groups: Page['attributeGroups'], code: ZOVAttributeGroupsEnum) =>
  groups?.find(hasCode(code))?.attributes ?? [];

/**
 * Gives the value of the first attribute with this code, or undefined when there is none. `code`
 * has to be in lower case, since `hasCode` lowers only the attribute's side: an attribute coded
 * `ABC` is found with `abc`, not with `ABC`.
 */
export const valueOf = (attributes: readonly ProductAttribute[], code: string) => attributes.find(hasCode(code))?.value;

interface SectionProps {
  /**
   * Without a title the card stands alone, with no heading above it.
   */
  readonly title: string | undefined;
  readonly children: ReactNode;
}

/**
 * The double negation matters for an empty title: `'' && …` would yield the empty string itself,
 * and React Native doesn't accept strings outside a text component.
 */
const Section = ({ title, children }: SectionProps) => (
  <View style={styles.section}>
    {!!title && <ZOVText v4 semiBold accessibilityRole="header" textKey={title} style={styles.title} />}
    <ZOVCard base style={styles.card}>
      {children}
    </ZOVCard>
  </View>
);

/**
 * All four values are required. A quote without its author, title or picture is left out entirely
 * rather than shown in part.
 */
function SpecialistCommentSection({ attributeGroups }: Page) {
  const attributes = attributesOf(attributeGroups, ZOVAttributeGroupsEnum.SPECIALIST_DATA);
  const quote = valueOf(attributes, Specialist.SPECIALIST_COMMENT);
  const name = valueOf(attributes, Specialist.SPECIALIST_NAME);
  const title = valueOf(attributes, Specialist.SPECIALIST_TITLE);
  const imageUrl = valueOf(attributes, Specialist.IMAGE_URL);
  if (!quote || !name || !title || !imageUrl) return null;
  return (
    <SpecialistComment specialistName={name} specialistTitle={title} specialistQuote={quote} imageUrl={imageUrl} />
  );
}

interface PairsProps {
  readonly group: AttributeGroup;
  /**
   * Shows the values alone, aligned left, for groups whose labels add nothing.
   */
  readonly isValueOnly?: boolean;
}

/**
 * The hook stands before the early return so that it is called on every render, even for a group
 * without attributes. Missing labels and values become empty strings, so such a pair keeps its
 * row. With large text a row may wrap, which puts the value below its label.
 */
function Pairs({ group: { label, attributes }, isValueOnly = false }: PairsProps) {
  const hasLargeText = useHasLargeText();
  if (!attributes?.length) return null;
  return (
    <Section title={label}>
      <ZOVKeyValueList
        data={attributes.map((attribute) => ({ key: attribute.label ?? '', value: attribute.value ?? '' }))}
        itemContainerStyle={[styles.pair, hasLargeText && styles.wrapped]}
        itemSeparatorStyle={styles.line}
        itemKeyStyle={isValueOnly ? styles.hidden : styles.key}
        itemValueStyle={[styles.value, isValueOnly && styles.aloneValue]}
      />
    </Section>
  );
}

/**
 * Needs the whole group rather than `attributesOf`, because `Pairs` takes its heading from the
 * group's label.
 */
function KitProductsSection({ attributeGroups }: Page) {
  const group = attributeGroups?.find(hasCode(ZOVAttributeGroupsEnum.KIT_PRODUCTS));
  return group ? <Pairs group={group} isValueOnly /> : null;
}

/**
 * Holds every code of the enum. A code added there disappears from the general list, so its group
 * is shown only if a section of its own renders it.
 */
const codesShownElsewhere: readonly string[] = Object.values(ZOVAttributeGroupsEnum);

/**
 * Keeps the order in which the groups arrive. The label serves as key for a group without a code,
 * so two such groups need different labels.
 */
const AttributeGroupsSection = ({ attributeGroups }: Page) =>
  attributeGroups
    ?.filter((group) => !codesShownElsewhere.some((code) => hasCode(code)(group)))
    .map((group) => <Pairs key={group.code ?? group.label} group={group} />);

interface FactsProps {
  readonly title: string;
  /**
   * Needs one entry per field, in the same order, or the headings stand over the wrong columns.
   */
  readonly header: readonly TextKey[];
  readonly table: AttributeTable | null | undefined;
  /** Field names of a row, in column order. */
  readonly fields: readonly string[];
  /**
   * Null and undefined both turn into an empty text.
   */
  readonly subtitle?: string | null | undefined;
  readonly footnote?: string | null | undefined;
}

/**
 * Turns each row object into cells by picking `fields` in order. With the fields label, value and
 * vd, a row with label 'Fibre' and value '2 g' becomes 'Fibre', '2 g' and an empty cell, so a
 * missing field doesn't shift the columns. Headings are put in capitals after translation, as a
 * key in capitals would no longer be found.
 */
function Facts({ title, header, table, fields, subtitle, footnote }: FactsProps) {
  // A table with no rows is dropped even if it has a subtitle or a footnote.
  if (!table?.attributes?.length) return null;
  return (
    <Section title={title}>
      <ZOVTable
        accessibilityLabel={title}
        data={[
          header.map((key) => getText(key).toUpperCase()),
          ...table.attributes.map((row) =>
            fields.map((field) => (row as Readonly<Record<string, string>>)[field] ?? ''),
          ),
        ]}
        priorityColumn={0}
        subtitle={subtitle ?? ''}
        additionalInfoContainerStyle={styles.portion}
        subtitleTextStyle={styles.note}
        footnote={footnote ?? ''}
        footnoteContainerStyle={footnote ? styles.footnote : styles.none}
        footnoteTextStyle={styles.note}
        headerContainerStyle={styles.row}
        headerTextStyle={styles.head}
        rowContainerStyle={[styles.row, styles.line]}
        rowTextStyle={styles.text}
        rowSeparatorStyle={styles.none}
        itemContainerStyle={styles.cell}
        priorityItemContainerStyle={styles.wideCell}
      />
    </Section>
  );
}

/**
 * The order here is the order on the page. Each table's `fields` name the properties of its own
 * rows, which differ: amounts are in `value` for two of them and in `quantity` for the guaranteed
 * levels.
 */
export const InformationSections = ({ attributeGroups, nutritionalMap, guaranteedAnalysis, enrichmentTable }: Page) => (
  <>
    <SpecialistCommentSection attributeGroups={attributeGroups} />
    <KitProductsSection attributeGroups={attributeGroups} />
    <AttributeGroupsSection attributeGroups={attributeGroups} />
    <Facts
      title="nutritional-table:title"
      header={['commons:item', 'commons:quantity-portion', 'commons:daily-values']}
      table={nutritionalMap}
      fields={['label', 'value', 'vd']}
      subtitle={nutritionalMap?.header}
      footnote={nutritionalMap?.footer}
    />
    <Facts
      title="warranty-levels:title"
      header={['commons:item', 'commons:quantity', 'commons:percent']}
      table={guaranteedAnalysis}
      fields={['label', 'quantity', 'percent']}
    />
    <Facts
      title="enrichment-table:title"
      header={['commons:item', 'commons:quantity']}
      table={enrichmentTable}
      fields={['label', 'value']}
    />
  </>
);

/**
 * `wrapped` resets `rowGap` because the gap of 16 would otherwise also separate a label from the
 * value wrapped below it. In tables the first column takes 3 parts of the width and each other
 * column 2.
 */
const styles = createStyles({
  section: { marginTop: 24 },
  title: { marginBottom: 8, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  card: { paddingVertical: 4, paddingHorizontal: 16 },
  pair: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 12,
  },
  wrapped: { flexWrap: 'wrap', rowGap: 0 },
  line: { borderTopWidth: 1, borderColor: '$silverV2Colors' },
  key: {
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 20,
    fontFamily: '$primaryFontRegularV2Fonts',
    color: '$leadV2Colors',
  },
  value: {
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'right',
    fontFamily: '$primaryFontMediumV2Fonts',
    color: '$graphiteV2Colors',
  },
  aloneValue: { textAlign: 'left' },
  hidden: { display: 'none' },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  cell: { flex: 2 },
  wideCell: { flex: 3 },
  head: { fontSize: 12, lineHeight: 16, fontFamily: '$primaryFontBoldV2Fonts', color: '$leadV2Colors' },
  text: { fontSize: 14, lineHeight: 20, fontFamily: '$primaryFontRegularV2Fonts', color: '$graphiteV2Colors' },
  note: { fontSize: 12, lineHeight: 16, fontFamily: '$primaryFontRegularV2Fonts', color: '$leadV2Colors' },
  portion: { marginTop: 4 },
  footnote: { paddingVertical: 8 },
  none: {},
});
