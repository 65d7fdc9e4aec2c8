import { PermissionsModel } from '../shared/PermissionsModel';

export namespace OnboardingNotificationPermissionsModels {
  export class Model extends PermissionsModel {}
}
