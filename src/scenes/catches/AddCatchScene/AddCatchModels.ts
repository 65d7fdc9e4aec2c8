import type { FormPlace } from '@/scenes/shared/form/FormPlace';
import type { CatchFormModels } from '../shared/form/CatchFormModels';

export namespace AddCatchModels {
  export type Details = CatchFormModels.Details & FormPlace.Details;
}
