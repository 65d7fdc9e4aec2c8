import { fill } from '@/ui/kit/base/fill';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { UserSettingsLocalization } from './UserSettingsLocalization';

const texts = UserSettingsLocalization.instance;

export namespace UserSettingsModels {
  export enum ItemType {
    pushNotifications,
    blockedUsers,
    termsAndConditions,
    privacyPolicy,
    report,
    share,
    logout,
    removeAccount,
  }

  export interface Group {
    title: string;
    rows: TextDisclosureCell.Model<ItemType>[];
  }

  export class Model {
    readonly groups: Group[] = [
      {
        title: texts.notificationsSectionTitle,
        rows: [row(ItemType.pushNotifications, texts.pushNotificationsTitle)],
      },
      {
        title: texts.privacySecuritySectionTitle,
        rows: [
          row(ItemType.termsAndConditions, texts.termsAndConditionsTitle),
          row(ItemType.privacyPolicy, texts.privacyPolicyTitle),
        ],
      },
      {
        title: texts.restrictedContentSectionTitle,
        rows: [row(ItemType.blockedUsers, texts.blockedUsersTitle)],
      },
      { title: texts.shareSectionTitle, rows: [row(ItemType.share, texts.shareAppTitle)] },
      { title: texts.reportSectionTitle, rows: [row(ItemType.report, texts.reportProblemTitle)] },
      {
        title: texts.myAccountSectionTitle,
        rows: [
          fill(row(ItemType.removeAccount, texts.removeAccountTitle), { isDestructive: true }),
          row(ItemType.logout, texts.logoutTitle),
        ],
      },
    ];
  }

  function row(type: ItemType, text: string) {
    return new TextDisclosureCell.Model(text, type);
  }
}
