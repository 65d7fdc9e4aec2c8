import { SceneRouter } from '@/navigation/SceneRouter';

export class MyCatchesRouter extends SceneRouter {}
