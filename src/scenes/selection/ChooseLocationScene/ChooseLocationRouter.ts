import { SceneRouter } from '@/navigation/SceneRouter';

export class ChooseLocationRouter extends SceneRouter {}
