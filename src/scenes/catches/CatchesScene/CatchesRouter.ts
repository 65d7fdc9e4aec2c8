import { SceneRouter } from '@/navigation/SceneRouter';

export class CatchesRouter extends SceneRouter {}
