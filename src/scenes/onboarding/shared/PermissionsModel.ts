import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';

export class PermissionsModel {
  /** Without a title until it is known what it will do. */
  readonly continueButton = new PrimaryLargeButton.Model();
}
