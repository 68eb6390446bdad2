import { joinTexts } from '../joinTexts';
import { scanAndGoCommon } from './storeExperience/scanAndGoCommon';

export const storeExperienceCommon = joinTexts(scanAndGoCommon);
