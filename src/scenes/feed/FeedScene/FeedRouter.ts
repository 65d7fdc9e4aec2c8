/*
 * Gives the feed a router class of its own, which adds nothing to SceneRouter.
 */
import { SceneRouter } from '@/navigation/SceneRouter';

export class FeedRouter extends SceneRouter {}
