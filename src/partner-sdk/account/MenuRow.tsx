import { ListWithIcon, type ListWithIconProps } from '../design-system/ListWithIcon';

type MenuRowProps = Pick<ListWithIconProps, 'title' | 'label' | 'subtitle' | 'onPress'> & {
  /** Whether the entry leaves the programme. */
  readonly isOutside?: boolean;
};

/** Entry of the account's menus. */
export const MenuRow = ({ isOutside = false, ...others }: MenuRowProps) => (
  <ListWithIcon
    {...others}
    withSeparator
    isIconRight
    iconSourceRight={{ icon: isOutside ? 'external-link-alt' : 'chevron-right', size: 20 }}
  />
);
