import { ImageService } from './ImageService';

export class ImageTask extends ImageService {}
