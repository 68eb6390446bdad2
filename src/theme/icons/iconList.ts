import { brandIconList } from '#icons';

import { commonIconList } from './common/commonIconList';
import type { Drawing } from './drawing';
import type { keIconList } from './ke/keIconList';
import type { ruIconList } from './ru/ruIconList';

/** The icons of both brands: a name of the other brand is known, but has no drawing in this build. */
export type IconName = keyof typeof commonIconList | keyof typeof ruIconList | keyof typeof keIconList;

/** Every icon of this build. It inherits nothing, so that a name from a server finds a drawing or nothing. */
export const iconList: Readonly<Partial<Record<IconName, Drawing>>> = Object.assign(
  Object.create(null) as object,
  commonIconList,
  brandIconList,
);

/** For a name that comes from a server. */
export const toIconName = (name: string) => name as IconName;
