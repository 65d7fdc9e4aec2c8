import { FormPresenter } from '../shared/FormPresenter';
import type { RegisterModels } from './RegisterModels';

export class RegisterPresenter extends FormPresenter<RegisterModels.Field> {}
