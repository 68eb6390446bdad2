import type { Texts } from '../Texts';
import { scanAndGoCommon } from './storeExperience/scanAndGoCommon';

export const storeExperienceCommon: Texts = {
  ...scanAndGoCommon,
};
