import { SceneRouter } from '@/navigation/SceneRouter';

export class ForgotPasswordRouter extends SceneRouter {}
