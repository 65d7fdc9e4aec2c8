import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { DetailsPresenter } from '@/scenes/shared/details/DetailsPresenter';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import type { CurrentLevelCell } from '@/ui/shared/rows/CurrentLevelCell';
import type { ProfilePresenter } from '../shared/ProfilePresenter';

export namespace MyProfileModels {
  export interface Rows extends ProfilePresenter.Rows {
    level: CurrentLevelCell.Model;
  }

  export class Model extends DetailsPresenter.Model<Rows> {
    readonly navigationView = fill(new NavigationView.Model(), {
      showBackButton: false,
      showTrailingButton: true,
      trailingButtonImage: ApplicationStyle.images.settingsIcon,
      trailingButtonAccessibilityLabel: ApplicationLocalization.instance.settingsTitle,
    });
  }
}
