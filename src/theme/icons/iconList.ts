import { brandIconList } from '#icons';
import type { Drawing } from '@/platform/vector/drawing';
import { joinTables } from '@/utils/joinTables';

import { commonIconList } from './common/commonIconList';
import type { keIconList } from './ke/keIconList';
import type { ruIconList } from './ru/ruIconList';

/** The icons of both brands: a name of the other brand is known, but has no drawing in this build. */
export type IconName = keyof typeof commonIconList | keyof typeof ruIconList | keyof typeof keIconList;

/** Every icon of this build: the brand's own drawing wins over the common one of its name. */
export const iconList: Readonly<Partial<Record<IconName, Drawing>>> = joinTables(commonIconList, brandIconList);

/** For a name that comes from a server. */
export const toIconName = (name: string) => name as IconName;
