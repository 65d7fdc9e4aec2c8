import { Report } from '@/data/models/Report';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { Share } from '@/navigation/Share';
import type { Choice } from '@/ui/shared/alerts/showSheet';

/** Without a type there is nothing that the report could be about. */
export function reportChoice(
  router: SceneRouter,
  { uuid }: { uuid?: string },
  type: Report.Reason.Type | undefined,
): Choice {
  return {
    title: ApplicationLocalization.instance.reportTitle,
    onPress: () => {
      if (uuid && type) router.navigateToReportEntity(new Report.Entity(uuid, type));
    },
  };
}

export function shareChoice(router: SceneRouter, newShare: () => Share): Choice {
  return {
    title: ApplicationLocalization.instance.shareTitle,
    onPress: () => router.share(newShare()),
  };
}
