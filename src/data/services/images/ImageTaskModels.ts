import type { Image } from '@/data/models/Image';
import type { ImageService } from './ImageService';

export namespace ImageTaskModels {
  export namespace FetchImageUrl {
    export interface Request {
      reference: ImageService.Reference;
      image: Image;
    }
    export interface Response {
      url: string;
    }
  }

  export namespace UploadImage {
    export type Request = FetchImageUrl.Request;
  }
}
