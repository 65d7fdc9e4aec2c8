import type { Order } from '@/core/schema/Order';
import type { County } from '@/data/models/County';

export namespace CountyTaskModels {
  export interface Response {
    counties: County[];
  }

  export namespace FetchCounties {
    export interface Request {
      order: Order;
      /** Absent for all counties. */
      hasPrivateFishingWaters?: boolean;
    }
  }

  export namespace FetchCountyGeometry {
    export interface Request {
      id: string;
    }
    export interface Response {
      county: County;
    }
  }

  export namespace FetchCountiesByIds {
    export interface Request {
      ids: string[];
    }
  }
}
