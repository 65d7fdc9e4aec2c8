import { localizedTexts } from '@/localization/localizedTexts';

export class LocationMapLocalization {
  static readonly instance = localizedTexts({ title: 'Location.map.scene.title' });
}
