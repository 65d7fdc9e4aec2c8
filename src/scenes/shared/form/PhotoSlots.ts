import { Keyboard } from 'react-native';
import type { Image } from '@/data/models/Image';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { requestPhotoPositionPermission } from '@/platform/photos/photoPicker';
import { showSheet } from '@/ui/shared/alerts/showSheet';

/** The photos of a form: taken, picked, replaced and removed in their slots. */
export class PhotoSlots {
  static readonly COUNT = 3;

  constructor(
    private readonly form: PhotoSlots.Form,
    private readonly router: SceneRouter,
    /** Wants to know where photos were taken. */
    private readonly place?: PhotoSlots.Place,
  ) {}

  shouldFill(index: number) {
    const { photoLibraryTitle, cameraTitle } = ApplicationLocalization.instance;
    const onPick = (photos: Image[]) => this.add(photos, index);
    const { tellOfMissingPhotos } = this.form;
    const openCamera = () => this.router.navigateToCamera('back', onPick, tellOfMissingPhotos);
    showSheet(this.router, [
      { title: photoLibraryTitle, onPress: () => void this.openLibrary(onPick) },
      { title: cameraTitle, onPress: openCamera },
    ]);
  }

  shouldEmpty(index: number) {
    Keyboard.dismiss();
    this.form.change({ images: this.form.details.images.filter((_photo, slot) => slot !== index) });
  }

  private async openLibrary(onPick: (photos: Image[]) => void) {
    // Refused, the photos come without their place.
    if (this.place) await requestPhotoPositionPermission().catch(() => {});
    if (this.router.lifetime.hasEnded) return;
    const freeCount = PhotoSlots.COUNT - this.form.details.images.length;
    const limit = Math.max(freeCount, 1);
    this.router.navigateToPhotoLibrary(limit, onPick, this.form.tellOfMissingPhotos);
  }

  /** A photo takes the place of the tapped one only when there is no other place for it. */
  private add(photos: Image[], index: number) {
    const { images } = this.form.details;
    const freeCount = PhotoSlots.COUNT - images.length;
    const added = photos.slice(0, Math.max(freeCount, 1));
    const tapped = freeCount > 0 || added.length === 0 ? undefined : images[index];
    if (tapped) this.replace(tapped, added);
    else this.form.learn({ images: [...images, ...added] });
    this.place?.shouldTakeFrom(this.form.details.images);
    for (const photo of added) {
      this.form.checkPhoto(photo, () => this.replace(photo, tapped ? [tapped] : []));
    }
  }

  private replace(photo: Image, others: Image[]) {
    const { images } = this.form.details;
    this.form.learn({ images: images.flatMap((one) => (one === photo ? others : one)) });
  }
}

export namespace PhotoSlots {
  export interface Form {
    readonly details: { images: Image[] };
    change(changes: { images: Image[] }): void;
    /** Also while the form saves, for photos that were picked before. */
    learn(changes: { images: Image[] }): void;
    checkPhoto(photo: Image, onRefuse: () => void): void;
    readonly tellOfMissingPhotos: () => void;
  }

  export interface Place {
    shouldTakeFrom(photos: readonly Image[]): void;
  }
}
