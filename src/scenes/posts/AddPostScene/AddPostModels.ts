import type { FormPlace } from '@/scenes/shared/form/FormPlace';
import type { PostFormModels } from '../shared/form/PostFormModels';

export namespace AddPostModels {
  export type Details = PostFormModels.Details & FormPlace.Details;
}
