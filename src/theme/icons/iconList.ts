import { brandIconList } from '#icons';
import type { Drawing } from '@/platform/vector/drawing';
import { joinTables } from '@/utils/joinTables';

import { commonIconList } from './common/commonIconList';
import type { keIconList } from './ke/keIconList';
import type { ruIconList } from './ru/ruIconList';

/** Icon names of both brands. Those of the other brand have no drawing in this build. */
export type IconName = keyof typeof commonIconList | keyof typeof ruIconList | keyof typeof keIconList;

/** All icons of this build. The brand's icons override common ones of the same name. */
export const iconList: Readonly<Partial<Record<IconName, Drawing>>> = joinTables(commonIconList, brandIconList);

/** Casts a name that comes from a server. */
export const toIconName = (name: string) => name as IconName;
