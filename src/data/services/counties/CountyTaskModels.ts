import type { County } from '@/data/models/County';
import type { Sorting } from '@/platform/cloud/documents.types';

export namespace CountyTaskModels {
  export interface Response {
    counties: County[];
  }

  export namespace FetchCounties {
    export interface Request {
      order: Sorting;
      /** Absent for all counties. */
      hasPrivateFishingWaters?: boolean;
    }
  }
}
