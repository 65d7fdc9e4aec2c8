import { Configuration } from '@/core/Configuration';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { systemVersion } from '@/platform/device';
import { operatingSystem } from '@/platform/operatingSystem';
import { redraw } from '@/ui/kit/base/redraw';
import { UserSettingsLocalization } from './UserSettingsLocalization';
import type { UserSettingsModels } from './UserSettingsModels';

export class UserSettingsPresenter {
  constructor(private readonly model: UserSettingsModels.Model) {}

  presentLoading(type: UserSettingsModels.ItemType, isLoading: boolean) {
    const row = this.model.groups.flatMap(({ rows }) => rows).find((one) => one.type === type);
    if (row) redraw(row, { isLoading });
  }

  aboutText(): string {
    return UserSettingsLocalization.instance.aboutVersion(...versions());
  }

  reportProblemSubject(): string {
    return UserSettingsLocalization.instance.reportProblemSubject(...versions());
  }
}

function versions() {
  const { iOSTitle, androidTitle } = ApplicationLocalization.instance;
  const { appVersionNumber, appBuildNumber } = Configuration.instance;
  const system = operatingSystem === 'ios' ? iOSTitle : androidTitle;
  return [system, systemVersion, appVersionNumber, appBuildNumber] as const;
}
