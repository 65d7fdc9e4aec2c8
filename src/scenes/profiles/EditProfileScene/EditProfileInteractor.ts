import { Keyboard } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { Image } from '@/data/models/Image';
import { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { fieldError } from '@/scenes/shared/form/FormField';
import { FormInteractor } from '@/scenes/shared/form/FormInteractor';
import type { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { showSheet } from '@/ui/shared/alerts/showSheet';
import { EditProfileLocalization } from './EditProfileLocalization';
import { EditProfileModels } from './EditProfileModels';
import { EditProfileWorker } from './EditProfileWorker';

const { fields } = EditProfileModels;

export class EditProfileInteractor extends FormInteractor<EditProfileModels.Details> {
  readonly itemId = User.currentUser?.uuid ?? '';
  private readonly worker = new EditProfileWorker(this.itemId);

  constructor(presenter: FormPresenter<EditProfileModels.Details>, router: SceneRouter) {
    super(presenter, router, {});
  }

  protected override fetchDetails() {
    return this.worker.fetchDetails();
  }

  protected override isComplete(): boolean {
    return Object.values(fields).every(({ name }) => this.findError(name) === undefined);
  }

  /** Who has only opened the form hasn't done anything wrong. */
  errorOf(name: EditProfileModels.FieldName): string | undefined {
    return this.isChanged() ? this.findError(name) : undefined;
  }

  private findError(name: EditProfileModels.FieldName): string | undefined {
    const { firstName = '', lastName = '', username = '' } = this.details;
    return fieldError(fields[name], { firstName, lastName, username });
  }

  shouldChooseImage(name: EditProfileModels.ImageName) {
    Keyboard.dismiss();
    const { router, tellOfMissingPhotos: onFail } = this;
    const { photoLibraryTitle, cameraTitle } = ApplicationLocalization.instance;
    const facing = name === 'avatarImage' ? 'front' : 'back';
    const onPick = ([photo]: Image[]) => photo && this.showPhoto(name, newImage(photo));
    const removal = {
      title: EditProfileLocalization.instance.removeImageTitle,
      onPress: () => this.shouldUpdate(name, undefined),
    };
    showSheet(router, [
      { title: photoLibraryTitle, onPress: () => router.navigateToPhotoLibrary(1, onPick, onFail) },
      { title: cameraTitle, onPress: () => router.navigateToCamera(facing, onPick, onFail) },
      ...(this.details[name] ? [removal] : []),
    ]);
  }

  private showPhoto(name: EditProfileModels.ImageName, photo: Image) {
    const former = this.details[name];
    this.learn({ [name]: photo });
    this.checkPhoto(photo, () => this.learn({ [name]: former }));
  }

  protected override save(details: EditProfileModels.Details, isRetry: boolean) {
    return this.worker.updateUser(details, isRetry);
  }
}

/** Where and when it was taken is nobody's business. */
function newImage({ uri }: Image): Image {
  return fill(new Image(), { uri });
}
