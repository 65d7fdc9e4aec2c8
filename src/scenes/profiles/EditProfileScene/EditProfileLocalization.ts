import { localizedTexts } from '@/localization/localizedTexts';
import { fieldTexts } from '@/scenes/shared/form/fieldTexts';

export class EditProfileLocalization {
  static readonly instance = localizedTexts({
    title: 'Edit.profile.scene.title',
    emailTitle: 'Edit.profile.scene.email.title',
    descriptionTitle: 'Edit.profile.scene.description.title',
    descriptionPlaceholder: 'Edit.profile.scene.description.placeholder',
    removeImageTitle: 'Edit.profile.scene.remove.image.title',
  });

  static readonly fields = {
    firstName: fieldTexts('Edit.profile.scene.first.name'),
    lastName: fieldTexts('Edit.profile.scene.last.name'),
    username: fieldTexts('Edit.profile.scene.username'),
  };
}
