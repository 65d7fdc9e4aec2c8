import type { RefObject } from 'react';
import { EventManager } from '@/core/EventManager';
import { User } from '@/data/models/User';
import type { ActionAlertModalContainerView } from '@/ui/kit/modals/ActionAlertModalContainerView';
import type { ActionSheetModalContainerView } from '@/ui/kit/modals/ActionSheetModalContainerView';
import type { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { NavigationManager } from './NavigationManager';
import type { NavigationHandle } from './SceneProps';

/** The ways out of one screen: to others, back, and to the alerts and sheets above it. */
export class SceneRouter extends NavigationManager {
  constructor(private readonly scene: SceneRouter.Scene) {
    super(scene.props.navigation);
  }

  dismissScene() {
    this.navigateBack();
  }

  /** One's own is a tab of the main scene. */
  navigateToUserProfile(userId: string) {
    if (userId !== User.currentUser?.uuid) return this.navigateToUserDetails(userId);
    EventManager.instance.sendMyProfileEvent();
    this.navigateToRoot();
  }

  showActionAlertScene(...alert: Parameters<Alert['showActionAlertScene']>) {
    this.alert?.showActionAlertScene(...alert);
  }

  showAttributedActionAlertScene(...alert: Parameters<Alert['showAttributedActionAlertScene']>) {
    this.alert?.showAttributedActionAlertScene(...alert);
  }

  dismissActionAlertScene() {
    this.alert?.dismissActionAlertScene();
  }

  showActionSheetScene(...sheet: Parameters<Sheet['showActionSheetScene']>) {
    this.sheet?.showActionSheetScene(...sheet);
  }

  dismissActionSheetScene() {
    this.sheet?.dismissActionSheetScene();
  }

  private get alert() {
    return this.scene.modals?.current?.alert.current;
  }

  private get sheet() {
    return this.scene.modals?.current?.sheet.current;
  }
}

type Alert = ActionAlertModalContainerView;
type Sheet = ActionSheetModalContainerView;

export namespace SceneRouter {
  export interface Scene {
    readonly props: { navigation: NavigationHandle };
    /** Empty until the screen is drawn, and after it has gone. */
    readonly modals?: RefObject<ModalHosts | null>;
  }
}
