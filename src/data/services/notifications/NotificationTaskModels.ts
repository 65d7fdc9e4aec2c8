import type { PageRequest } from '../shared/ListChanges';

export namespace NotificationTaskModels {
  export namespace FetchNotifications {
    export interface Request extends PageRequest {
      userId: string;
    }
  }

  export namespace ObserveNotifications {
    export type Request = Omit<FetchNotifications.Request, 'limit'>;
  }
}
