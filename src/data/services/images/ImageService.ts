import { ApplicationLimits } from '@/core/ApplicationLimits';
import { Configuration } from '@/core/Configuration';
import { OperationError } from '@/core/OperationError';
import type { Image } from '@/data/models/Image';
import { uploadFile } from '@/platform/cloud/files';
import { BaseService } from '../shared/BaseService';

const TRANSPARENT_PIXEL =
  'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

interface StoredImage {
  reference: ImageService.Reference;
  image: Image;
}

/** Stores pictures in full size; the backend puts smaller copies beside them. */
export class ImageService extends BaseService {
  protected readonly name = 'ImageService';

  /** Put together on the device, so that a list can show its pictures without asking. */
  fetchImageUrl({ reference, image }: StoredImage): string {
    if (this.isInvalidEnvironment()) return TRANSPARENT_PIXEL;
    const { firebaseStorageBaseUrl, firebaseStorageBucketName } = Configuration.instance;
    const path = imagePath(reference, image.uuid);
    return `${firebaseStorageBaseUrl}/${firebaseStorageBucketName}/${path}`;
  }

  uploadImage({ reference, image }: StoredImage): Promise<void> {
    const { uri, uuid } = image;
    return this.ask('uploadImage', undefined, async () => {
      if (!uri) throw OperationError.storageNoImageUri;
      await uploadFile(uri, imagePath(reference, uuid));
    });
  }
}

export namespace ImageService {
  /** Whose picture it is. */
  export enum Folder {
    users = 'users',
    catches = 'catches',
    posts = 'posts',
    reviews = 'reviews',
    fishingWaters = 'fishing_waters',
    fishingSpots = 'fishing_spots',
    species = 'species',
  }

  /** The owner of a picture, and the size that is wanted. */
  export class Reference {
    constructor(
      public uuid: string,
      public folder: Folder,
      public size: string,
    ) {}
  }
}

function imagePath({ folder, uuid, size }: ImageService.Reference, imageUuid: string): string {
  const { sizeOriginal } = ApplicationLimits.Storage.Image.Size;
  const file = size === sizeOriginal ? imageUuid : `${imageUuid}_${size}`;
  return `${folder}/${uuid}/images/${imageUuid}/${file}`;
}
