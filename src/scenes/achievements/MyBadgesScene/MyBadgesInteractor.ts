import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { Experience } from '@/data/models/Experience';
import { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { RoutedScene } from '@/scenes/shared/RoutedScene';
import { showNotice } from '@/ui/shared/alerts/showNotice';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';

const { ButtonName, ScreenName } = AnalyticsEvent;
const { Type } = Experience;

export class MyBadgesInteractor implements RoutedScene.Interactor {
  private readonly analyticsManager = new AnalyticsManager();

  constructor(private readonly router: SceneRouter) {}

  shouldSetupScene() {}

  shouldOpenHistory() {
    this.router.navigateToMyExperiences();
    this.trackPress(ButtonName.cellHistoryPoints);
  }

  /** Begins what wins points. What is reviewed has to be found first, so that doesn't begin here. */
  shouldHandleExperienceAction(type: Experience.Type) {
    switch (type) {
      case Type.inviteUser:
        this.shareProfile();
        return this.trackPress(ButtonName.actionInvite);
      case Type.addCatch:
        this.router.navigateToAddCatch();
        return this.trackPress(ButtonName.actionAddCatch);
      case Type.addFishingTrip:
        this.tellOfDevelopment();
        return this.trackPress(ButtonName.actionAddFishingTrip);
      case Type.addFishingSpot:
        this.router.navigateToAddFishingSpot();
        return this.trackPress(ButtonName.actionAddFishingSpot);
      case Type.addPost:
        this.router.navigateToAddPost();
        return this.trackPress(ButtonName.actionAddPost);
    }
  }

  /** Whoever comes by the link was invited by the user. */
  private shareProfile() {
    if (User.currentUser) this.router.share(new UserPresenter().share(User.currentUser));
  }

  private tellOfDevelopment() {
    const { underDevelopmentFunctionalityTitle, underDevelopmentFunctionalityMessage } =
      ApplicationLocalization.instance;
    showNotice(
      this.router,
      underDevelopmentFunctionalityTitle,
      underDevelopmentFunctionalityMessage,
    );
  }

  private trackPress(button: AnalyticsEvent.ButtonName) {
    this.analyticsManager.trackPress(ScreenName.myBadges, button);
  }
}
