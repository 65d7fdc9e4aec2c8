import { SceneRouter } from '@/navigation/SceneRouter';

export class CatchDetailsRouter extends SceneRouter {}
