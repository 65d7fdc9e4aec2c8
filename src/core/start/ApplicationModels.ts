export namespace ApplicationModels {
  /** What fills the screen. */
  export enum SceneType {
    splash,
    noInternetSplash,
    onboarding,
    onboardingPermissions,
    authentication,
    main,
  }

  export class Model {
    sceneType = SceneType.splash;
    isFetchingCurrentUser = false;
    isFetchingCurrentUserDetails = false;
    isSigningOutUser = false;
    isFetchingInternetConnectionState = false;
    /** Start-up waits for a usable connection. */
    shouldCheckInternetConnectionState = false;
  }

  export namespace SetupScene {
    export interface Request {
      type: SceneType;
    }
    export type Response = Request;
    export type ViewModel = Request;
  }
}
