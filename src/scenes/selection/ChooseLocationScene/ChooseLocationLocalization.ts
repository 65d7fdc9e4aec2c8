import { localizedTexts, withValues } from '@/localization/localizedTexts';

export class ChooseLocationLocalization {
  static readonly instance = localizedTexts({
    title: 'Choose.location.scene.title',
    chooseFishingWaterPlaceholder: 'Choose.location.scene.fishing.water.placeholder',
    noSelectedLocationError: 'Choose.location.scene.no.selected.location.error',
    recommendedTitle: 'Choose.location.scene.recommended.title',
    distanceInMetersTitle: withValues<[meters: string]>(
      'Choose.location.scene.distance.in.meters.title',
    ),
    distanceInKilometersTitle: withValues<[kilometers: string]>(
      'Choose.location.scene.distance.in.kilometers.title',
    ),
  });
}
