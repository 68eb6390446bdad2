import { joinTables } from '@/utils/joinTables';

import { scanAndGoCommon } from './storeExperience/scanAndGoCommon';

export const storeExperienceCommon = joinTables(scanAndGoCommon);
