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
  }

  export enum Connection {
    online,
    /** The device has a network that leads nowhere, or not yet. */
    unreachable,
    offline,
  }
}
