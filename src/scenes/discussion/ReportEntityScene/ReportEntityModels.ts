import { fill } from '@/core/helpers/fill';
import type { Report } from '@/data/models/Report';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { PrimaryInputTextField } from '@/ui/kit/fields/PrimaryInputTextField';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ReportEntityLocalization } from './ReportEntityLocalization';

export namespace ReportEntityModels {
  export class Model {
    /** It keeps what is typed. */
    readonly detailsInput = fill(new PrimaryInputTextField.Model(), {
      title: ApplicationLocalization.instance.detailsTitle,
      placeholder: ReportEntityLocalization.instance.detailsPlaceholder,
      showTitle: true,
      multiline: true,
      // The reasons keep their room.
      maxHeight: ApplicationConstraints.constant.x100,
      autoCapitalize: 'none',
      autoCorrect: false,
      spellCheck: false,
    });
    readonly listView = fill(new FlatListView.Model<Report.Reason>(), {
      keyboardDismissMode: 'interactive',
    });
    readonly reportButton = fill(new PrimaryLargeButton.Model(), {
      title: ApplicationLocalization.instance.reportTitle,
      isDisabled: true,
    });
  }
}
