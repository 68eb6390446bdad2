import { ListWithIcon, type ListWithIconProps } from '../design-system/ListWithIcon';

type MenuRowProps = Pick<ListWithIconProps, 'title' | 'label' | 'subtitle' | 'onPress'> & {
  /** Leads out of the programme. */
  readonly isOutside?: boolean;
};

/** An entry of the account's lists. */
export const MenuRow = ({ isOutside = false, ...others }: MenuRowProps) => (
  <ListWithIcon
    {...others}
    withSeparator
    isIconRight
    iconSourceRight={{ icon: isOutside ? 'external-link-alt' : 'chevron-right', size: 20 }}
  />
);
