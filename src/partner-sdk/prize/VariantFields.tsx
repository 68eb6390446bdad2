import { Select } from '../design-system/Select';
import type { PrizeChoice } from './usePrizeChoice';

/** A select field for each option of the partner's offer, such as colour or size. */
export const VariantFields = ({ variants, values, chooseValue }: PrizeChoice) =>
  variants.map(({ optionName, mapKeyPropertyAttribute: key, options }) => (
    <Select
      key={key}
      label={optionName}
      list={options.map(({ id, value }) => ({ value: `${key}:${id}`, label: value }))}
      defaultValue={`${key}:${values[key]}`}
      onSelect={(chosen) => chooseValue(key, chosen.slice(key.length + 1))}
    />
  ));
