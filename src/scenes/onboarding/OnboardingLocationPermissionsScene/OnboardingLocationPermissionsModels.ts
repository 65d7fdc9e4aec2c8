import { PermissionsModel } from '../shared/PermissionsModel';

export namespace OnboardingLocationPermissionsModels {
  export class Model extends PermissionsModel {}
}
