import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { EcomBaseService } from '@/core/http/EcomBaseService';
import { OMSToggleService } from '@/core/toggles/OMSToggleService';

import type { CmsDepartment } from './actions';
import type { CmsPage } from './CmsPage';

export class CMSService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getScreenConfig(pageId: string, deliveryFrom: string | number, department: CmsDepartment) {
    const isManaged = OMSToggleService.isActive() && department !== ZOVEcomTypeEnum.ADEGA;
    return this.get<CmsPage | null | ''>(
      `catalog-page/${pageId}/${deliveryFrom}`,
      null,
      isManaged ? { headers: EcomBaseService.getOmsHeader() } : {},
    );
  }
}
