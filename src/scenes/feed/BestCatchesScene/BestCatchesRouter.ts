import { SceneRouter } from '@/navigation/SceneRouter';

export class BestCatchesRouter extends SceneRouter {}
